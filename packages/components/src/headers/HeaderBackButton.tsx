/*
 * Draws the back arrow of a header. The caller's props are spread first, so they can add to the
 * `Touchable` but can't replace its touch margin, role or spoken name.
 */
import { memo } from 'react';
import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { Icon } from '../icons';
import { useTheme, type Theme } from '../theme';

export type HeaderBackButtonProps = Omit<TouchableProps, 'children'> & {
  kind?: keyof Theme['components']['headerButton'];
};

export const HeaderBackButton = memo(({ onPress, kind = 'light', ...props }: HeaderBackButtonProps) => (
  <Touchable
    {...props}
    hitSlop={16}
    accessibilityRole="button"
    accessibilityLabel="Retour à l'écran précédent"
    onPress={onPress}
  >
    <Icon name="ico_back_button" style={useTheme().components.headerButton[kind]} />
  </Touchable>
));
