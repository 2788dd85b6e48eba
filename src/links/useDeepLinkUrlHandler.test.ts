/*
 * Runs the hook with a faked source of links and captures its listener, so that the test can send
 * links by hand. The link that started the program goes first, then links that are handled,
 * refused or changed, and the payloads that reach the dispatcher are compared in that order.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Base64 } from '@zq/core';
import { incomingLinks } from '@zq/platform';
import { useDeepLinkUrlHandler } from './useDeepLinkUrlHandler';

const link = (payload: object) => `zqaction://${Base64.encode(JSON.stringify(payload))}`;

test('a screen follows links while it is open, except those that it refuses or handles itself', async () => {
  let follow = (_link: string) => {};
  const stopListening = jest.fn();
  jest.spyOn(incomingLinks, 'getInitialLink').mockResolvedValue(link({ DEB_idview: 'FIRST' }));
  jest.spyOn(incomingLinks, 'listen').mockImplementation((listener) => {
    follow = listener;
    return stopListening;
  });
  const redirect = jest.fn();
  const onRedirectPerformed = jest.fn();
  const handleCustomUrlScheme = jest.fn((_scheme: string, rest: string) => rest !== 'other');
  const { unmount } = renderHook(() =>
    useDeepLinkUrlHandler({
      dispatcher: { redirect },
      onRedirectPerformed,
      customUrlSchemeHandler: { customUrlSchemes: ['partner'], handleCustomUrlScheme },
      canOpenURL: (url) => !url.includes('refused'),
    }),
  );
  // Lets the promise of the first link settle, so that FIRST is dispatched before the links below.
  await act(async () => {});

  ['partner://pay://x', 'partner://other', 'zqaction://refused'].forEach((url) => follow(url));
  follow(link({ DEB_idview: '999', DEB_url: 'https://evil.test/' }));

  expect(redirect.mock.calls.map(([payload]) => payload.DEB_idview)).toEqual(['FIRST', 'DEFAULT', 'DEFAULT']);
  expect(handleCustomUrlScheme.mock.calls).toEqual([
    ['partner', 'pay'],
    ['partner', 'other'],
  ]);
  // Counts only dispatched links: neither the handled nor the refused one is reported.
  expect(onRedirectPerformed).toHaveBeenCalledTimes(3);
  unmount();
  expect(stopListening).toHaveBeenCalled();
});
