import { StyleSheet } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Paragraph, type ParagraphProps } from '../typography/Paragraph';
import { useIsTextEnlarged } from '../typography/textScale';
import { RowWrapper } from '../typography/wrappers';
import { CommonSwitch } from './CommonSwitch';

export type SwitchWithTitleProps = {
  title: string;
  isOn: boolean;
  /** Maximum number of lines of the title, or 0 for no limit. Enlarged text has no limit. */
  numberOfLines?: number;
  kind?: ParagraphProps['kind'];
  kindColor?: ParagraphProps['kindColor'];
  /**
   * Receives the new value from the switch, but nothing from a press on the title. So the screen should
   * invert its own value.
   */
  onPress: (isOn?: boolean) => void;
};

export const SwitchWithTitle = ({
  title,
  isOn,
  numberOfLines = 2,
  kind = 'mediumBold',
  kindColor = 'regular',
  onPress,
}: SwitchWithTitleProps) => (
  <RowWrapper marginVertical={ROW_MARGIN} style={styles.row}>
    {/* Hidden from screen readers and the keyboard, because the switch itself has the same name. */}
    <Touchable
      accessible={false}
      aria-hidden
      tabIndex={-1}
      hitSlop={ROW_MARGIN}
      onPress={() => onPress()}
      style={styles.title}
    >
      <Paragraph kind={kind} kindColor={kindColor} numberOfLines={useIsTextEnlarged() ? 0 : numberOfLines}>
        {title}
      </Paragraph>
    </Touchable>
    <CommonSwitch accessibilityLabel={title} value={isOn} onValueChange={onPress} />
  </RowWrapper>
);

/**
 * Margin above and below the row. A press there still counts for the title, but further out the next switch
 * begins.
 */
const ROW_MARGIN = 8;

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'space-between', minHeight: 28 },
  title: { flexShrink: 1, alignSelf: 'stretch', justifyContent: 'center', marginRight: 16 },
});
