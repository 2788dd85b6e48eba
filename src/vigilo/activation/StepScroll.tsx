import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

type StepScrollProps = { children: ReactNode; buttons: ReactNode; ref?: Ref<ScrollView> };

/** A step's content, with its buttons at the bottom of the page or, on a small one, below it all. */
export const StepScroll = ({ children, buttons, ref }: StepScrollProps) => (
  <ScrollView
    ref={ref}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    automaticallyAdjustKeyboardInsets
    contentContainerStyle={styles.content}
  >
    <View>{children}</View>
    <View style={styles.buttons}>{buttons}</View>
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: 8 },
  buttons: { paddingVertical: 16 },
});
