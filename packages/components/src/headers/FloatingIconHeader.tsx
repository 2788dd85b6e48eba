import { View } from 'react-native';
import { useTheme } from '../theme';
import { StackHeader, type StackHeaderProps } from './StackHeader';

export type FloatingIconHeaderProps = StackHeaderProps & {
  /** How far below the red the page's own ground begins: the room for what floats over the edge. */
  bottomOffset?: number;
};

/** A stack header whose title, a pictogram, floats over its lower edge. */
export const FloatingIconHeader = ({ children, bottomOffset = 24, ...props }: FloatingIconHeaderProps) => (
  <>
    <StackHeader {...props} headerRightContainerStyle={[sameAsLeft, props.headerRightContainerStyle]}>
      {children}
    </StackHeader>
    <View style={[useTheme().components.common.pageBackground, { height: bottomOffset }]} />
  </>
);

/** As wide as the back arrow, so that the pictogram stands in the middle of the screen. */
const sameAsLeft = { minWidth: 24 };
