import { RemoteCommonError } from '@zq/components';
import { CentredPage } from './CentredPage';

/** Message shown instead of a screen whose code or data couldn't be loaded, or that couldn't be rendered. */
export const ScreenFailure = ({ onRetry }: { onRetry: () => void }) => (
  <CentredPage>
    <RemoteCommonError onPress={onRetry} />
  </CentredPage>
);
