import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons';
import { Paragraph } from '../typography/Paragraph';
import { ImportantParagraph } from '../typography/Title';
import { RowWrapper } from '../typography/wrappers';

export type LineSelectProps = {
  checked?: boolean;
  label?: string;
  kind?: string;
  /** Replaces the label. */
  children?: ReactNode;
  onPress?: () => void;
};

/** Line in a list of choices, with a tick if it is the chosen one. */
export const LineSelect = ({
  checked = false,
  label,
  kind = 'title',
  children,
  onPress,
}: LineSelectProps) => (
  <Touchable accessibilityRole="radio" aria-checked={checked} onPress={onPress} style={styles.target}>
    <RowWrapper kind="tiny" style={styles.line}>
      {children ??
        (kind === 'title' ? (
          <ImportantParagraph kind="semi">{label}</ImportantParagraph>
        ) : (
          <Paragraph kind="regularSmall">{label}</Paragraph>
        ))}
      {checked && <Icon name="input-valid" size={16} />}
    </RowWrapper>
  </Touchable>
);

const styles = StyleSheet.create({
  // A minimum height instead of `hitSlop`, because a press between two lines could choose the wrong one.
  target: { minHeight: 44, justifyContent: 'center' },
  line: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'space-between' },
});
