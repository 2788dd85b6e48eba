/*
 * Draws a touchable row that resembles a text field, with a placeholder on the left and an icon on
 * a coloured cap on the right. It takes no text itself: a press anywhere on it calls `onPress`.
 */
import { Icon, Paragraph, Touchable, useComponentsTheme } from '@zq/components';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

/** Looks like a field for a question, and opens the assistant, where the question is asked. */
export const KwiboInputMask = ({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) => {
  const { button, kwibo } = useComponentsTheme().components;
  return (
    <Touchable
      accessibilityLabel={PLACEHOLDER}
      onPress={onPress}
      style={[styles.field, { borderColor: kwibo.paragraphColor }, style]}
    >
      <View style={styles.placeholder}>
        <Paragraph kind="semi" style={{ color: kwibo.paragraphColor }}>
          {PLACEHOLDER}
        </Paragraph>
      </View>
      <View style={[styles.cap, { backgroundColor: button.buttonStyles.primary.container?.backgroundColor }]}>
        <Icon name="ico_shape" style={styles.send} />
      </View>
    </Touchable>
  );
};

/**
 * Serves as the visible text and as the accessibility label, so both change together.
 */
const PLACEHOLDER = 'Poser une question...';

/**
 * The cap's right corners follow the inside of the border: an outer radius of 5 less a border
 * width of 1 gives 4. `flexShrink` lets a long placeholder give way, so that the cap stays within
 * the row.
 */
const styles = StyleSheet.create({
  field: { flexDirection: 'row', justifyContent: 'space-between', borderWidth: 1, borderRadius: 5 },
  placeholder: { flexShrink: 1, marginVertical: 12, marginHorizontal: 16 },
  cap: {
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
  },
  send: { width: 20, height: 18 },
});
