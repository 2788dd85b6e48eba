import { BETWEEN_THE_BARS, Page, PageScrollView, Wrapper } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  title: ReactNode;
  children: ReactNode;
  /** Button that leads to the next step. */
  button: ReactNode;
};

/**
 * Page for a step of the wizard. The button is at the bottom of the page, or below the content if that is
 * longer.
 */
export const StepPage = ({ title, children, button }: Props) => (
  <Page forceInset={BETWEEN_THE_BARS}>
    <PageScrollView
      bounces={false}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.content}
    >
      <View>
        <Wrapper kind="large" marginHorizontal>
          {title}
        </Wrapper>
        {children}
      </View>
      <Wrapper centered marginVertical>
        {button}
      </Wrapper>
    </PageScrollView>
  </Page>
);

const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'space-between' } });
