import { useId, type Ref } from 'react';
import { Platform, StyleSheet, Text, TextInput, type TextInputProps } from 'react-native';

/**
 * Text input whose `accessibilityLabel` all screen readers say. TalkBack says the typed text or the
 * placeholder instead, and adds the name only if it can read it from another view.
 */
export const NamedTextInput = (props: TextInputProps & { ref?: Ref<TextInput> }) => {
  const nameId = useId();
  const isAndroid = Platform.OS === 'android';
  return (
    <>
      {isAndroid && (
        <Text nativeID={nameId} style={styles.name}>
          {props.accessibilityLabel}
        </Text>
      )}
      <TextInput {...(isAndroid && { accessibilityLabelledBy: nameId })} {...props} />
    </>
  );
};

const styles = StyleSheet.create({
  // TalkBack doesn't stop at a transparent text, but still finds it as a name. With `display: 'none'`, it
  // wouldn't.
  name: { position: 'absolute', width: 0, height: 0, opacity: 0 },
});
