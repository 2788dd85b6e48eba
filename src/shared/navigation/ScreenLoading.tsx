/*
 * Shows a large spinner in the middle of a page.
 */
import { Spinner } from '@zq/components';
import { CentredPage } from './CentredPage';

export const ScreenLoading = () => (
  <CentredPage>
    <Spinner size="large" />
  </CentredPage>
);
