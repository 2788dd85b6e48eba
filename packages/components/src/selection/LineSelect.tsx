import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { LINE_SLOP, Touchable } from '../buttons/Touchable';
import { Icon } from '../icons';
import { Paragraph } from '../typography/Paragraph';
import { ImportantParagraph } from '../typography/Title';
import { RowWrapper } from '../typography/wrappers';

export type LineSelectProps = {
  checked?: boolean;
  label?: string;
  kind?: string;
  /** Takes the place of the label. */
  children?: ReactNode;
  onPress?: () => void;
};

/** A line of a list of choices, with a tick when it is the chosen one. */
export const LineSelect = ({
  checked = false,
  label,
  kind = 'title',
  children,
  onPress,
}: LineSelectProps) => (
  <Touchable accessibilityRole="radio" aria-checked={checked} hitSlop={LINE_SLOP} onPress={onPress}>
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
  line: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'space-between' },
});
