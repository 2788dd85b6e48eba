import { Page, SharedStatusBar } from '@zq/components';
import { KwiboView } from './KwiboView';

/**
 * The assistant in full screen. Once its page is ready, the page's own button or the system's back key closes
 * it.
 */
export const KwiboFullScreen = () => (
  <Page isWide forceInset={{ top: 'never' }}>
    <SharedStatusBar />
    <KwiboView fromNavBar={false} shouldHandleSafeArea headerShown={false} />
  </Page>
);
