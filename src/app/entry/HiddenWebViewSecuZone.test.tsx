/*
 * Renders the hidden page for a zone that is holding a request, and follows how the wait ends.
 * `hold` gives a promise, and `end` records its outcome: called with `false` if the request fails,
 * not called while it still waits. The cases combine two failures of the page with and without a
 * sign-in.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AuthNavigationHelper } from '@zq/authentication';
import { SDKProvider, type SDKConfiguration } from '@zq/core';
import { StyleSheet } from 'react-native';
import { createRootStore } from '@/app/store/RootStore';
import { StoresContext } from '@/shared/store/access';
import { HiddenWebViewSecuZone } from './HiddenWebViewSecuZone';

afterEach(() => jest.useRealTimers());

const findPage = () => screen.findByTestId('web-view', { includeHiddenElements: true });

/** Opens the page of a hidden zone that has stopped a request. Returns the function that gets the outcome. */
const openZone = (isSignIn = false) => {
  const root = createRootStore();
  const end = jest.fn();
  void root.zoneSecuStore.hidden.hold('/swm/zone-masquee.html', isSignIn).then(end);
  render(
    <SDKProvider config={{} as SDKConfiguration}>
      <StoresContext.Provider value={root}>
        <HiddenWebViewSecuZone />
      </StoresContext.Provider>
    </SDKProvider>,
  );
  return end;
};

test('an iPhone loads the page of a hidden zone, but the customer can’t see it', async () => {
  openZone();
  const page = await findPage();
  // Looks at each ancestor, because `display: none` on any of them would hide the page from the
  // layout, too.
  for (let view = page.parent; view; view = view.parent) {
    expect(StyleSheet.flatten(view.props.style)?.display).not.toBe('none');
  }
  // Without `includeHiddenElements`, the query skips what is hidden from accessibility, so null is
  // the wanted result.
  expect(screen.queryByTestId('web-view')).toBeNull();
});

const ends = {
  'can’t be loaded': async () =>
    fireEvent(await findPage(), 'error', { nativeEvent: { code: -1001, description: 'Délai dépassé' } }),
  'doesn’t end its zone in 30 seconds': () => act(() => jest.advanceTimersByTimeAsync(30_000)),
};

test.each([
  ['makes the requests fail that wait for it', 'can’t be loaded', false, [[false]]],
  ['makes the requests fail that wait for it', 'doesn’t end its zone in 30 seconds', false, [[false]]],
  ['doesn’t let a sign-in succeed that waits for it', 'can’t be loaded', true, []],
  ['doesn’t let a sign-in succeed that waits for it', 'doesn’t end its zone in 30 seconds', true, []],
] as const)('%s: a page that %s', async (_, failure, isSigningIn, outcomes) => {
  // The 30-second interval follows the fake clock. `nextTick` and `setImmediate` stay real, so
  // that asynchronous work can go on while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  jest.spyOn(AuthNavigationHelper, 'isOpen').mockReturnValue(isSigningIn);
  const end = openZone(isSigningIn);
  // One second before the limit, the request must still wait. The time-out case then advances to
  // 59 s, so the interval fires once, at 30 s.
  await act(() => jest.advanceTimersByTimeAsync(29_000));
  expect(end).not.toHaveBeenCalled();
  await ends[failure]();
  // Lets pending promises settle, so that an empty list of calls means that the sign-in is still
  // waiting.
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(end.mock.calls).toEqual(outcomes);
});
