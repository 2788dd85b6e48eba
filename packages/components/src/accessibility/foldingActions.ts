import { Platform, type PressableProps } from 'react-native';

/**
 * Lets TalkBack's actions "Développer" and "Réduire" press a control. Android offers them for each control that says
 * whether it is open. By itself, it would then only say the opposite, and open or close nothing.
 */
export const foldingActions = ({
  'aria-expanded': isOpen,
  onPress,
}: Pick<PressableProps, 'aria-expanded' | 'onPress'>): PressableProps =>
  Platform.OS === 'android' && isOpen !== undefined && onPress
    ? {
        accessibilityActions: [{ name: isOpen ? 'collapse' : 'expand' }],
        onAccessibilityAction: (event) => onPress(event as never),
      }
    : {};
