/*
 * Lays out a tunnel step as a scrolling page: the title scrolls together with the fields, and the
 * caller supplies everything below it. A tap on a button while the keyboard is open reaches that
 * button at once.
 */
import { BETWEEN_THE_BARS, Page, StyledReverseScrollView } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { TunnelHeader } from './TunnelHeader';

/** Page of a step. Its fields stay above the keyboard. */
export const TunnelPage = ({ title, children }: { title: string; children?: ReactNode }) => (
  <Page forceInset={BETWEEN_THE_BARS}>
    <StyledReverseScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.content}
    >
      <TunnelHeader title={title} />
      {children}
    </StyledReverseScrollView>
  </Page>
);

const styles = StyleSheet.create({ content: { paddingHorizontal: 16, paddingBottom: 24 } });
