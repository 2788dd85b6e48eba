import { StyleSheet } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Paragraph, type ParagraphProps } from '../typography/Paragraph';
import { RowWrapper } from '../typography/wrappers';
import { CommonSwitch } from './CommonSwitch';

export type SwitchWithTitleProps = {
  title: string;
  isOn: boolean;
  /** How many lines the title may take; 0 for as many as it needs. */
  numberOfLines?: number;
  kind?: ParagraphProps['kind'];
  kindColor?: ParagraphProps['kindColor'];
  /** The screen turns its own value over; a press on the title gives none. */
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
    {/* Screen readers and keyboards have the switch itself, which bears the same name. */}
    <Touchable
      accessible={false}
      aria-hidden
      tabIndex={-1}
      hitSlop={ROW_MARGIN}
      onPress={() => onPress()}
      style={styles.title}
    >
      <Paragraph kind={kind} kindColor={kindColor} numberOfLines={numberOfLines}>
        {title}
      </Paragraph>
    </Touchable>
    <CommonSwitch accessibilityLabel={title} value={isOn} onValueChange={onPress} />
  </RowWrapper>
);

/** A title can be touched on this room too, but no further: there the next switch begins. */
const ROW_MARGIN = 8;

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'space-between', minHeight: 28 },
  title: { flexShrink: 1, alignSelf: 'stretch', justifyContent: 'center', marginRight: 16 },
});
