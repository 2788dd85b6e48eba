import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Page } from './Page';

/** Page that keeps clear of the device's bars at the top and the bottom. */
export const Backdrop = ({ children }: { children?: ReactNode }) => (
  <Page kind="default" isWide forceInset={{ vertical: 'always' }} style={styles.page}>
    {children}
  </Page>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
