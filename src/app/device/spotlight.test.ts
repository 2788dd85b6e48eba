/*
 * Checks which tab and screen a search entry opens, and that other identifiers navigate nowhere.
 */
import { ReactNavigationHelper, SessionManager } from '@zq/core';
import { remoteConfig } from '@/shared/remote-config';
import { navigateWithSpotlight } from './spotlight';

const navigate = jest.spyOn(ReactNavigationHelper, 'navigate').mockImplementation();
const setAssistantTab = (enabled: boolean) =>
  jest.spyOn(remoteConfig, 'getString').mockReturnValue(JSON.stringify({ enabled }));

beforeEach(() => {
  navigate.mockClear();
  SessionManager.resetLastBackgroundTime();
});

// Entry 5 depends on the remote configuration: its screen lies under Contact without the assistant
// tab and under Accueil with it.
test.each([
  ['4', false, 'Virements', 'WeroHub'],
  ['5', false, 'Contact', 'Loan'],
  ['5', true, 'Accueil', 'Loan'],
])('entry %s, assistant tab %s: opens %s › %s', async (identifier, isAssistantTab, tab, screen) => {
  setAssistantTab(isAssistantTab);
  await navigateWithSpotlight(identifier);
  // With initial false, the tab keeps its own first screen underneath, so going back leads there.
  expect(navigate.mock.calls).toEqual([
    ['MainAppSection', { screen: tab, params: { screen, initial: false } }],
  ]);
});

test.each(['1', '9', '', null])('entry %j opens the application as usual', async (identifier) => {
  await navigateWithSpotlight(identifier);
  expect(navigate).not.toHaveBeenCalled();
});
