import { useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { LazySpotlight } from './LazySpotlight';
import type { SvgMaskOptions } from './maskPath';

export type TooltipProps = SvgMaskOptions & {
  text: string;
  /** Renders the control that opens the explanation. It stays bright while the explanation shows. */
  children: (open: () => void) => ReactNode;
  /** Closes the explanation on a press outside it. */
  stopOnOutsideClick?: boolean;
};

/** Explanation that opens when the customer asks for it. */
export const Tooltip = ({
  text,
  children,
  padding = 0,
  radius = 5,
  offset,
  stopOnOutsideClick = true,
}: TooltipProps) => {
  const trigger = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  return (
    <View ref={trigger} collapsable={false} pointerEvents="box-none">
      {children(() => setIsOpen(true))}
      {isOpen && (
        <LazySpotlight
          target={trigger}
          mask={{ padding, radius, offset }}
          label={text}
          labelKind="captionMedium"
          isWide
          onClose={close}
          onPressOutside={stopOnOutsideClick ? close : undefined}
        />
      )}
    </View>
  );
};
