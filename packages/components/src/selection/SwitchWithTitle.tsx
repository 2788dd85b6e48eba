import { StyleSheet } from 'react-native';

import { LINE_SLOP, Touchable } from '../buttons/Touchable';
import { Paragraph, type ParagraphProps } from '../typography/Paragraph';
import { RowWrapper } from '../typography/wrappers';
import { CommonSwitch } from './CommonSwitch';

export type SwitchWithTitleProps = {
  title: string;
  isOn: boolean;
  kind?: ParagraphProps['kind'];
  kindColor?: ParagraphProps['kindColor'];
  /** The screen turns its own value over; a press on the title gives none. */
  onPress: (isOn?: boolean) => void;
};

export const SwitchWithTitle = ({
  title,
  isOn,
  kind = 'mediumBold',
  kindColor = 'regular',
  onPress,
}: SwitchWithTitleProps) => (
  <RowWrapper marginVertical={8} style={styles.row}>
    {/* Screen readers and keyboards have the switch itself, which bears the same name. */}
    <Touchable
      accessible={false}
      aria-hidden
      tabIndex={-1}
      hitSlop={LINE_SLOP}
      onPress={() => onPress()}
      style={styles.title}
    >
      <Paragraph kind={kind} kindColor={kindColor} numberOfLines={2}>
        {title}
      </Paragraph>
    </Touchable>
    <CommonSwitch accessibilityLabel={title} value={isOn} onValueChange={onPress} />
  </RowWrapper>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, marginRight: 16 },
});
