/*
 * Checks which screens a link opens and which parameters reach them. Paths go through
 * `getLinkTarget`, and `resolve` flattens the nested state that comes back into one line of names
 * plus the innermost parameters, so that a case fits in a table row. The later tests tie links to
 * payloads: a code from `redirectScreens` gives both a screen and a path, and the path has to lead
 * to the same place. The screens are registered once, while the module loads, before a test runs.
 */
import { getActionFromState } from '@react-navigation/native';
import { encodeQuery } from '@zq/core';
import { config, getLinkTarget } from './linkState';
import { registerScreens } from './redirect';
import { redirectScreens } from './redirectScreens';

registerScreens(redirectScreens);

/**
 * A state without `index` has its last route in front, the same rule that `giveParameters` follows
 * when it picks the route to fill.
 */
type State = { index?: number; routes: { name: string; params?: object; state?: State }[] };

/**
 * Returns the open screens from the outermost navigator to the target, then the target's parameters. A "+"
 * stands between screens that lie on top of each other.
 */
const resolve = (path: string) => {
  const places: string[] = [];
  let state: State | undefined = getLinkTarget(path)?.state;
  let params: object | undefined;
  while (state) {
    const route = state.routes[state.index ?? state.routes.length - 1];
    places.push(state.routes.map(({ name }) => name).join('+'));
    // Both variables are overwritten at each level, so the outer parameters are dropped and those
    // of the innermost screen remain. A route without a nested state ends the loop.
    ({ params, state } = route);
  }
  return [places.join(' > '), params];
};

// `virements/nowhere` matches the `*` alias of the hub, so it still opens its tab. A plus sign
// stays a plus sign, whether written `+` or `%2B`. For `vigilo/validate/123?transactionId=9` the
// result is 123, because `giveParameters` spreads the parameters of the path over those of the
// query. `vigilo/validate/` lacks its last segment and falls back to the entry screen, as does the
// malformed escape `%E0%A4%A`.
test.each([
  ['entry?sessionExpired=true', 'AppEntryLoading', { sessionExpired: true }],
  ['accueil', 'AppEntryLoading+MainAppSection > Accueil > HomeHub', undefined],
  ['virements/nowhere', 'AppEntryLoading+MainAppSection > Accueil+Virements > TransfersHub', undefined],
  [
    'accueil/epargner?xtor=A%2B1&color=red',
    'AppEntryLoading+MainAppSection > Accueil > HomeHub+Epargner',
    { xtor: 'A+1' },
  ],
  [
    'accueil/operations/futures?idTechnique=a+b%3D',
    'AppEntryLoading+MainAppSection > Accueil > HomeHub+OperationsDetail > FutureOperations',
    { idTechnique: 'a+b=' },
  ],
  ['vigilo', 'AppEntryLoading+OOBSDK/ENTRY', undefined],
  [
    'vigilo/validate/123?transactionId=9',
    'AppEntryLoading+OOBSDK/VALIDATE_TRANSACTION',
    { transactionId: '123' },
  ],
  ['vigilo/validate/', 'AppEntryLoading', undefined],
  ['%E0%A4%A', 'AppEntryLoading', undefined],
])('%s opens %s', (path, places, params) => {
  expect(resolve(path)).toEqual([places, params]);
});

test('passes only the listed parameters of a link to a screen', () => {
  const page = {
    url: '/icd/a.html',
    method: 'GET',
    params: { id: '1' },
    headerShown: true,
    goBackHome: false,
  };
  // Only `aliasCarte` is expected to come through: `idPMTechnique` holds a record here, and
  // `typeCarte` brings a text of the link's own choosing.
  const carte = { aliasCarte: 'a&b', idPMTechnique: { a: 'b' }, typeCarte: { libelle: 'Appelez le 08 99' } };
  // The two lists are compared by position, so a new link needs its result at the same place
  // below. `[1]` takes the parameters alone, and undefined doesn't tell which screen opened.
  expect([
    resolve('x?cleanUp=1&profile[id]=2&profile=1&debranchement=1&sessionExpired=')[1],
    resolve(`autres/webview?${encodeQuery({ ...page, webViewSourceBuilder: '1' })}`)[1],
    resolve('app2app?url=/icd/a.html&method=POST&webViewTitle=Appelez+le+08+99')[1],
    resolve('app2app?url=/icd/smu/redirect-public.html&params[cl2000_weblink]=/icd/a.json')[1],
    resolve('cartes/opposition-carte?url=/icd/a.html&webViewTitle=Opposition%20carte')[1],
    resolve(`cartes/detail?${encodeQuery({ carte, isNavigationCalled: true, card: 'x' })}`)[1],
    resolve('cartes/detail?carte[aliasCarte]=1&carte[__proto__][isAdmin]=1')[1],
    resolve('cartes/opposition-carte?url=https://evil.test')[1],
    resolve('autres/messagerie?newMsg=true&url=https://evil.test')[1],
    resolve('donner-mon-avis?idStat=1&idStat[]=2&screen=x')[1],
    resolve('virements/wero-result-qr-code?url=https%3A%2F%2Fwero.test')[1],
  ]).toEqual([
    { sessionExpired: false },
    page,
    { url: '/icd/a.html' },
    undefined,
    { url: '/icd/a.html', webViewTitle: 'Opposition carte' },
    { carte: { aliasCarte: 'a&b' }, isNavigationCalled: true },
    { carte: { aliasCarte: '1' } },
    undefined,
    { newMsg: true },
    undefined,
    { url: 'https://wero.test' },
  ]);
  // A new object has no `isAdmin`, which shows that the `__proto__` key in one of the links above
  // didn't change the prototype that all plain objects share.
  expect(({} as { isAdmin?: string }).isAdmin).toBeUndefined();
});

const pending = (payload: object) =>
  `session-aware-redirect?${encodeQuery({ redirectPayload: JSON.stringify(payload) })}`;

test.each([
  'autres/webview?url=https://evil.test',
  'autres/webview',
  'autres/webview?url=/icd/data/modifier-carte-authsec.json',
  'app2app?url=@evil.test',
  'app2app?url[]=https://evil.test',
])('%s opens the entry screen instead of a foreign or empty page', (path) => {
  // There is no `+` in the expected places, because `getLinkTarget` replaces the whole state with
  // a single entry route when `giveParameters` returns false.
  expect(resolve(path)).toEqual(['AppEntryLoading', undefined]);
});

test('accepts a payload in a path only if it names a known place without a foreign page', () => {
  const payload = { DEB_idview: 'AVI' };
  expect(resolve(pending(payload))).toEqual([
    'AppEntryLoading+SessionAwareRedirect',
    { redirectPayload: payload },
  ]);
  // The three cases are an unknown code, a known code with a foreign page, and JSON that breaks
  // off. The last must give no parameters rather than throw.
  expect([
    resolve(pending({ DEB_idview: 'nowhere' }))[1],
    resolve(pending({ DEB_idview: '999', DEB_url: 'https://evil.test' }))[1],
    resolve('session-aware-redirect?redirectPayload={')[1],
  ]).toEqual([undefined, undefined, undefined]);
});

test('reads the same identifier of an account from a link and from a payload', () => {
  // The payload holds the identifier with its escapes. `DEP` decodes it for `params` but hands the
  // original text to the path, so reading the link has to arrive at the same `a+b=`.
  const { params, path = '' } = redirectScreens.DEP({
    DEB_idview: 'DEP',
    DEB_viewParams: { idPrestaTech: 'a%2Bb%3D' },
  });
  expect([params, resolve(path)[1]]).toEqual([{ idTechnique: 'a+b=' }, { idTechnique: 'a+b=' }]);
});

/** Codes whose link opens another place than their payload. */
const UNLINKED = ['DOP', 'AAD'];

test.each(Object.keys(redirectScreens).filter((code) => !UNLINKED.includes(code)))(
  'the path of %s opens the same place as its payload',
  (code) => {
    // The slash in `a/b` would split the last segment of `vigilo/validate/:transactionId` if the
    // path didn't escape it. The page is one of the bank's site, so that codes which show a page
    // have one to open.
    const payload = { DEB_idview: code, DEB_url: '/icd/page.html', DEB_viewParams: { transactionId: 'a/b' } };
    const { screen, params, path = '' } = redirectScreens[code](payload);
    const { state } = getLinkTarget(path)!;
    // The state of a link and the screen of a payload have different shapes. The action nests its
    // target as `screen` and `params`, like the payload's place, so `placesOf` can read both.
    const action = getActionFromState(state, config) as { payload: { name: string; params: object } };
    expect(placesOf(action.payload.name, action.payload.params)).toEqual(placesOf(screen, params));
  },
);

/**
 * Follows `screen` inward and collects names only, so differing parameters don't fail the
 * comparison. For example, A with `{ screen: 'B', params: { screen: 'C' } }` gives A, B, C.
 */
const placesOf = (name: string, params: { screen?: string; params?: object } = {}): string[] =>
  params.screen ? [name, ...placesOf(params.screen, params.params)] : [name];
