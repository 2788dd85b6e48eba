/*
 * Reports the press, then opens the tag page in a web view with the operation's label as its
 * title.
 */
import { customSlugify } from '@zq/analytics';
import { ENV, ReactNavigationHelper } from '@zq/core';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';
import { WebViewPaths } from '@/web/webview/WebViewPaths';
import { capitalize } from '../characteristicsWording';
import type { OperationCourante } from '../models';

/** Opens the bank's page for the tags of an operation. It leads back with the code "DOP". */
export const openTagPage = (
  { idOpe, libelle, tags }: OperationCourante,
  account: string,
  typePrestation: string,
): void => {
  // Missing and empty tags both count as adding, and one tag or more as modifying.
  trackClickHere(tags?.length ? 'OperationDetailModifyTag' : 'OperationDetailAddTag', {
    typeCompte: customSlugify(typePrestation),
  });
  // The label is put in lower case before `capitalize`. Without a label, the title is built from
  // an empty text.
  ReactNavigationHelper.navigate(Routes.GenericWebViewWithNavigationControls, {
    url: ENV.zqSiteBaseUrl + WebViewPaths.tagOperation(idOpe, account),
    webViewTitle: capitalize(libelle?.toLowerCase() ?? ''),
  });
};
