import { useIsFocused } from '@react-navigation/native';
import { Page } from '@zq/components';
import { Activity, type ReactNode } from 'react';
import { Platform } from 'react-native';

/**
 * Page of a contact step. A browser gives a hidden screen no size. `Activity` pauses the list there, or it
 * would measure its rows again and lose its place.
 */
export const ContactPage = ({ children }: { children: ReactNode }) => {
  const isAwake = useIsFocused() || Platform.OS !== 'web';
  return (
    <Page>
      <Activity mode={isAwake ? 'visible' : 'hidden'}>{children}</Activity>
    </Page>
  );
};
