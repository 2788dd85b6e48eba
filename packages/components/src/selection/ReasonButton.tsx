/*
 * Draws a reason as a small button that hands its own label to `onPress`, so that one handler can
 * serve several buttons. The chosen one is disabled, so another press on it neither repeats nor
 * clears the choice.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { useTheme } from '../theme';
import { Paragraph } from '../typography/Paragraph';

export type ReasonButtonProps = { label: string; isFocused?: boolean; onPress?: (label: string) => void };

/** Button for one of the usual reasons of a transfer. */
export const ReasonButton = ({ label, isFocused = false, onPress }: ReasonButtonProps) => {
  const { reasonButton } = useTheme().components;
  return (
    <Touchable
      accessibilityLabel={`${label} ${isFocused ? '(raison choisie)' : ''}`}
      disabled={isFocused}
      hitSlop={3}
      onPress={() => onPress?.(label)}
      style={[styles.chip, reasonButton[isFocused ? 'focused' : 'normal']]}
    >
      <Paragraph kindColor={isFocused ? 'reverse' : 'regular'}>{label}</Paragraph>
    </Touchable>
  );
};

/**
 * The margin equals the `hitSlop` of 3, so the press areas of two neighbours meet without
 * overlapping.
 */
const styles = StyleSheet.create({
  chip: { margin: 3, padding: 10, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
});
