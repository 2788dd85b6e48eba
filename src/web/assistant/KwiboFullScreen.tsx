import { Page, SharedStatusBar } from '@zq/components';
import { KwiboView } from './KwiboView';

/** The assistant on a screen of its own, which the page itself or the system's back key leaves once it is there. */
export const KwiboFullScreen = () => (
  <Page isWide forceInset={{ vertical: 'never' }}>
    <SharedStatusBar />
    <KwiboView fromNavBar={false} shouldHandleSafeArea headerShown={false} />
  </Page>
);
