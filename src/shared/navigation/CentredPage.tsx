import { Page } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

/** Page with a spinner or a message in the middle. */
export const CentredPage = ({ children }: { children: ReactNode }) => (
  <Page style={styles.centred}>{children}</Page>
);

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
