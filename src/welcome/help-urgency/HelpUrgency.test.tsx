/*
 * Opens the help through a real stack navigator, either as a sheet from the link or as a full
 * screen by its route. The tests hold back or replace what comes from outside, such as the
 * consent, the back key and the remote configuration, and then look for buttons by their names.
 * The sheet's code is imported after the press, so its content has to be awaited.
 */
import 'react-native-gesture-handler/jestSetup';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SheetHost, themeWrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { tagManager } from '@zq/platform';
import { BackHandler } from 'react-native';
import { Routes } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { HelpUrgencyLink } from './HelpUrgencyLink';
import { HelpUrgencyScreen } from './HelpUrgencyScreen';

const Stack = createNativeStackNavigator();
const Home = () => <HelpUrgencyLink analyticsData={{ page_category_1: 'page-jauge' }} />;

const open = () =>
  render(
    themeWrapper(
      <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
        <SheetHost>
          <Stack.Navigator>
            <Stack.Screen name={Routes.GaugeHome} component={Home} />
            <Stack.Screen name={Routes.HelpUrgency} component={HelpUrgencyScreen as never} />
            <Stack.Screen name={Routes.VKAuthentication}>{() => null}</Stack.Screen>
          </Stack.Navigator>
        </SheetHost>
      </NavigationContainer>,
    ),
  );

const button = (name: string | RegExp) => screen.queryByRole('button', { name });
const problem = () => button(/^Signaler un problème/);

// Removes the spies of the previous test, so that a pending consent or a fake back key doesn't
// reach the next one.
beforeEach(() => jest.restoreAllMocks());

test('offers to block a card before the consent to analytics is known', async () => {
  // Keeps the resolver of each consent request, so that the test decides when the answer arrives.
  const answers: ((consent: string) => void)[] = [];
  jest.spyOn(tagManager, 'retrieveInfo').mockImplementation(
    () =>
      new Promise((resolve) => {
        answers.push(resolve);
      }),
  );
  open();
  fireEvent.press(screen.getByRole('button', { name: 'Aide & Urgence' }));
  expect(await screen.findByRole('button', { name: 'Opposition carte' })).toBeOnTheScreen();
  expect(problem()).toBeNull();
  await act(async () => answers.forEach((answer) => answer('1')));
  expect(problem()).toBeOnTheScreen();
});

test('the back key closes the sheet and leaves the screen below open', async () => {
  // Holds the back key handlers that are registered at the moment. A set keeps the order of
  // insertion, so the last entry is the newest handler.
  const keys = new Set<Parameters<typeof BackHandler.addEventListener>[1]>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, press) => {
    keys.add(press);
    return { remove: () => keys.delete(press) };
  });
  open();
  const before = keys.size;
  fireEvent.press(screen.getByRole('button', { name: 'Aide & Urgence' }));
  await screen.findByRole('button', { name: 'Opposition carte' });
  // The link can't be found while the sheet covers it. Finding it again below proves that its
  // screen stayed open.
  expect(button('Aide & Urgence')).toBeNull();
  // React Native asks the newest handler first, so calling the last one acts like the key. `void`
  // keeps its result from `act`, which would treat a returned promise differently.
  act(() => void [...keys].at(-1)?.({} as never));
  expect(button('Opposition carte')).toBeNull();
  expect(button('Aide & Urgence')).toBeOnTheScreen();
  // A sheet that left its handler behind would make this count higher than before.
  expect(keys.size).toBe(before);
});

test('doesn’t open the sheet over a sign-in that the customer has opened in the meantime', async () => {
  open();
  fireEvent.press(screen.getByRole('button', { name: 'Aide & Urgence' }));
  // Runs before the import of the sheet can resolve, so the link has lost the focus by the time it
  // checks for it.
  act(() => ReactNavigationHelper.navigate(Routes.VKAuthentication));
  // Gives the import time to finish. Without this wait the next line could pass just because the
  // sheet was still loading.
  await act(async () => {});
  expect(button('Opposition carte')).toBeNull();
});

test('offers a complaint on the full screen only if the remote configuration allows it', async () => {
  const complaint = 'Contester ou faire une réclamation';
  const flag = jest.spyOn(remoteConfig, 'getBoolean').mockReturnValue(false);
  open();
  act(() => ReactNavigationHelper.navigate(Routes.HelpUrgency));
  expect(await screen.findByRole('button', { name: 'Résilier un produit ou service' })).toBeOnTheScreen();
  expect(button(complaint)).toBeNull();

  // Starts again with a new tree, because the flag is read while the tiles render.
  screen.unmount();
  // Allows this one key and refuses the others, so the test also fixes which key the tile depends
  // on.
  flag.mockImplementation((key) => key === 'help_and_urgency_link_contest_reclamation');
  open();
  act(() => ReactNavigationHelper.navigate(Routes.HelpUrgency));
  expect(await screen.findByRole('button', { name: complaint })).toBeOnTheScreen();
});
