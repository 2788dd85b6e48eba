import { fireEvent, render, screen } from '@testing-library/react-native';
import { AuthNavigationHelper } from '@zq/authentication';
import { SDKProvider, type SDKConfiguration } from '@zq/core';
import { StyleSheet } from 'react-native';
import { createRootStore } from '@/app/store/RootStore';
import { StoresContext } from '@/shared/store/access';
import { HiddenWebViewSecuZone } from './HiddenWebViewSecuZone';

const findPage = () => screen.findByTestId('web-view', { includeHiddenElements: true });

/** Opens the page of a hidden zone. Returns the function that ends the zone. */
const openZone = () => {
  const root = createRootStore();
  const end = jest.fn();
  root.zoneSecuStore.setEndZoneSecuCallback(end);
  root.zoneSecuStore.setHiddenUrl('/swm/zone-masquee.html');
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
  for (let view = page.parent; view; view = view.parent) {
    expect(StyleSheet.flatten(view.props.style)?.display).not.toBe('none');
  }
  expect(screen.queryByTestId('web-view')).toBeNull();
});

test.each([
  ['makes the requests fail that wait for it', false, [[false]]],
  ['doesn’t let a sign-in succeed that waits for it', true, []],
])('a page that can’t be loaded %s', async (_, isSigningIn, ends) => {
  jest.spyOn(AuthNavigationHelper, 'isOpen').mockReturnValue(isSigningIn);
  const end = openZone();
  fireEvent(await findPage(), 'error', { nativeEvent: { code: -1001, description: 'Délai dépassé' } });
  expect(end.mock.calls).toEqual(ends);
});
