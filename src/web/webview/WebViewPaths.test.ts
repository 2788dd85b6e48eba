/*
 * Checks the path builders in two ways. The table matches built paths against patterns, which
 * fixes how values are encoded and what optional arguments add. The other test requests the built
 * paths from the sandbox bank and lists those that have no real page there.
 */
import { createBank } from '../../../sandbox/bank';
import { WebViewPaths } from './WebViewPaths';
import { buildUrl } from './webViewSource';

test.each([
  [WebViewPaths.cartesCollection(), /\?card=$/],
  [WebViewPaths.messagerie(), /^\/icd\/mcd\/index-authsec\.html$/],
  [WebViewPaths.messagerie(true), /#\/new-message$/],
  [WebViewPaths.EPI(), /#\/$/],
  [WebViewPaths.operation('operations/demandes?status=PENDING'), /#\/operations\/demandes\?status=PENDING$/],
  [WebViewPaths.telephoneSecuNonActive('20/01 10h'), /&an_ts=20\/01 10h$/],
  [WebViewPaths.creditFluvia('a?>'), /\?aliasCredit=YT8\+$/],
  [WebViewPaths.tagOperation('op/1', 'acc+1'), /Technique=acc%2B1&b64e200_operationIdTechnique=op%2F1$/],
  [WebViewPaths.detailCat('a+b/c d'), /Technique=a\+b\/c%20d$/],
  [WebViewPaths.increasePaymentCeiling(true, 'card', 'account'), /dec-authsec.*=card&an200_codePlafond=P$/],
  [WebViewPaths.editWithdrawalLimit(false, 'card', 'account'), /plafondRetrait\/saisie\/account$/],
  [
    WebViewPaths.reportFeedback('s&1'),
    /\?d:app_version=[^&]*&d:os_device=.*&d:cara_device=.*&d:idstat=s%261$/,
  ],
])('%s', (path, expected) => expect(path).toMatch(expected));

test('the sandbox bank has each of the pages', async () => {
  const bank = createBank();
  const card = { idPrestationTechnique: '1', aliasCarte: '1' };
  // The builders run without values, so parameters stay empty and the two ceiling builders take
  // the branch for `isNewPage` false. Those whose names end in `Carte` destructure their argument
  // and would throw on undefined, so they get `card`.
  const paths = Object.entries(WebViewPaths)
    .filter(([name]) => name !== 'downloadRIB')
    .map(([name, path]) => (path as (values: unknown) => string)(name.endsWith('Carte') ? card : undefined));

  const stubs = await Promise.all(
    paths.map(async (path) => {
      const answer = await bank.fetch(buildUrl(path));
      const text = await answer.text();
      return /n’existe pas|err_tech/.test(text) ? path : undefined;
    }),
  );
  expect(stubs.filter(Boolean)).toEqual([]);
});
