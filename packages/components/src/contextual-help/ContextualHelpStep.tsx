import { useEffect, useRef, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useContextualHelpContext, type RegisteredStep, type StepExtraProps } from './contextualHelpContext';

type Props = StepExtraProps & {
  name: string;
  /**
   * Style of the view around the children. Needs the styles that place the child in its parent, such as
   * `flex`.
   */
  parentWrapperStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** View that a guided tour can point to. */
export const ContextualHelpStep = ({
  name,
  parentWrapperStyle,
  children,
  stopOnOutsideClick = true,
  padding = 5,
  radius = 8,
  ...others
}: Props) => {
  const { steps, registerStep } = useContextualHelpContext();
  const isListed = steps.some((step) => step.name === name);
  const extraProps = { stopOnOutsideClick, padding, radius, ...others };
  const target = useRef<View>(null);
  const registered = useRef<RegisteredStep>({ target, extraProps });
  registered.current.extraProps = extraProps;

  useEffect(
    () => (isListed ? registerStep(name, registered.current) : undefined),
    [isListed, name, registerStep],
  );

  return isListed ? (
    <View ref={target} collapsable={false} pointerEvents="box-none" style={parentWrapperStyle}>
      {children}
    </View>
  ) : (
    children
  );
};
