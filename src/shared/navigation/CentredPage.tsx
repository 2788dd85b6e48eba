import { HeaderShownContext } from '@react-navigation/elements';
import { Page, UNDER_THE_HEADER } from '@zq/components';
import { useContext, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

/**
 * Page with a spinner or a message in the middle, for screens with and without a header. Below a header, it
 * leaves no room for the status bar. Otherwise, the spinner would jump when the screen shows its own.
 */
export const CentredPage = ({ children }: { children: ReactNode }) => (
  <Page forceInset={useContext(HeaderShownContext) ? UNDER_THE_HEADER : undefined} style={styles.centred}>
    {children}
  </Page>
);

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
