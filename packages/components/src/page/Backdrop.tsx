import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Page } from './Page';

/** A page that keeps clear of both edges of the device. */
export const Backdrop = ({ children }: { children?: ReactNode }) => (
  <Page kind="default" isWide forceInset={{ vertical: 'always' }} style={styles.page}>
    {children}
  </Page>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
