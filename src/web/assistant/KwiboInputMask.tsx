/*
 * Draws an imitation of a text field with a coloured cap at its right end. Everything lies in one
 * `Touchable`, so a press on the text or on the cap calls the same `onPress`, and no text is typed
 * or kept here.
 */
import { Icon, Paragraph, Touchable, useComponentsTheme } from '@zq/components';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

type KwiboInputMaskProps = {
  onPress: () => void;
  placeholder?: string;
  /**
   * Falls back to `placeholder`, so a caller that changes only the visible text gets a matching
   * label.
   */
  accessibilityLabel?: string;
  /**
   * Comes last in the list of styles, so it can override the field's own, even the border colour.
   */
  style?: StyleProp<ViewStyle>;
};

/** Button that looks like a text field. It opens the assistant, where the customer types the question. */
export const KwiboInputMask = ({
  onPress,
  placeholder = 'Poser une question...',
  accessibilityLabel = placeholder,
  style,
}: KwiboInputMaskProps) => {
  const { button, kwibo } = useComponentsTheme().components;
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={[styles.field, { borderColor: kwibo.paragraphColor }, style]}
    >
      <View style={styles.placeholder}>
        <Paragraph kind="semi" style={{ color: kwibo.paragraphColor }}>
          {placeholder}
        </Paragraph>
      </View>
      <View style={[styles.cap, { backgroundColor: button.buttonStyles.primary.container?.backgroundColor }]}>
        <Icon name="ico_shape" style={styles.send} />
      </View>
    </Touchable>
  );
};

/**
 * The cap's radius of 4 is the field's 5 less its border of 1, so the cap follows the inner edge
 * of the border.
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
