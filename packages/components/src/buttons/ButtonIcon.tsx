/*
 * Draws an icon inside a button. Styles apply in order, theme, size, kind, then the caller's own,
 * and later ones win. `Button` passes its kind and size to icons that set none.
 */
import { Icon, type IconProps, type IconSource } from '../icons';
import { useTheme } from '../theme';
import type { ButtonKind } from './ButtonLabel';
import { buttonSizes, type ButtonSize } from './sizes';

export type ButtonIconProps = Omit<IconProps, 'name' | 'size' | 'color'> & {
  source: IconSource;
  kind?: ButtonKind;
  size?: ButtonSize;
};

export const ButtonIcon = ({
  source,
  kind = 'primary',
  size = 'regular',
  style,
  ...props
}: ButtonIconProps) => {
  const { icon, buttonStyles } = useTheme().components.button;
  return (
    <Icon {...props} name={source} style={[icon, buttonSizes[size].icon, buttonStyles[kind].icon, style]} />
  );
};
