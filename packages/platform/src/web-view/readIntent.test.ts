/*
 * Checks which link and fallback page come out of an intent address, and that another scheme
 * yields undefined.
 */
import { readIntent } from './readIntent';

// The second case has a `javascript:` fallback: only http and https count as a page, so the store
// address built from `package` replaces it.
test.each([
  [
    'intent://sign/4?a=b#Intent;scheme=partner;package=com.partner;S.browser_fallback_url=https%3A%2F%2Fpartner.test%2F%3Fa%3D1;end',
    { link: 'partner://sign/4?a=b', page: 'https://partner.test/?a=1' },
  ],
  [
    'intent:#Intent;package=com.partner;S.browser_fallback_url=javascript:alert(1);end;',
    { link: undefined, page: 'market://details?id=com.partner' },
  ],
  ['intent://sign#Intent;scheme=partner;end', { link: 'partner://sign', page: undefined }],
  ['partner://sign#Intent;scheme=other;end', undefined],
])('parses %s', (url, intent) => {
  expect(readIntent(url)).toEqual(intent);
});
