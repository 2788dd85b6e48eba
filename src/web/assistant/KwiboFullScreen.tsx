import { Page, SharedStatusBar, UNDER_THE_HEADER } from '@zq/components';
import { KwiboView } from './KwiboView';

/**
 * The assistant in full screen. Once its page is ready, the page's own button or the system's back key closes
 * it.
 */
export const KwiboFullScreen = () => (
  <Page isWide forceInset={UNDER_THE_HEADER}>
    <SharedStatusBar />
    <KwiboView fromNavBar={false} shouldHandleSafeArea headerShown={false} />
  </Page>
);
