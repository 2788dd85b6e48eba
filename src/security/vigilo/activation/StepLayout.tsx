import { Link, PageScrollView, Wrapper } from '@zq/components';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

type StepLayoutProps = {
  children: ReactNode;
  /** Button that leads to the next step. */
  button: ReactNode;
  onCancel: () => void;
  ref?: Ref<ScrollView>;
};

/**
 * Content of a step, with its buttons at the bottom of the page. If the content is too
 * long, they follow below it.
 */
export const StepLayout = ({ children, button, onCancel, ref }: StepLayoutProps) => (
  <PageScrollView
    ref={ref}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    automaticallyAdjustKeyboardInsets
    contentContainerStyle={styles.content}
  >
    <View>{children}</View>
    <View style={styles.ways}>
      <Wrapper centered kind="regular">
        {button}
      </Wrapper>
      <Wrapper centered>
        <Link centered onPress={onCancel}>
          Annuler
        </Link>
      </Wrapper>
    </View>
  </PageScrollView>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: 8 },
  ways: { paddingVertical: 16 },
});
