import { render, screen } from '@testing-library/react-native';
import { SDKProvider, type SDKConfiguration } from '@zq/core';
import { StyleSheet } from 'react-native';
import { createRootStore } from '@/app/store/RootStore';
import { StoresContext } from '@/shared/store/access';
import { HiddenWebViewSecuZone } from './HiddenWebViewSecuZone';

test('an iPhone loads the page of a hidden zone, but the customer can’t see it', async () => {
  const root = createRootStore();
  root.zoneSecuStore.setHiddenUrl('/swm/zone-masquee.html');
  render(
    <SDKProvider config={{} as SDKConfiguration}>
      <StoresContext.Provider value={root}>
        <HiddenWebViewSecuZone />
      </StoresContext.Provider>
    </SDKProvider>,
  );
  const page = await screen.findByTestId('web-view', { includeHiddenElements: true });
  for (let view = page.parent; view; view = view.parent) {
    expect(StyleSheet.flatten(view.props.style)?.display).not.toBe('none');
  }
  expect(screen.queryByTestId('web-view')).toBeNull();
});
