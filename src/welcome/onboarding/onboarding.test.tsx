/*
 * Checks the welcome tours from the first press to the last. The first test runs the real entry
 * screen and the first-launch tour in a small navigator, then follows the presses to the requested
 * screen. The others need no rendering: they call the button handlers of the section tours
 * directly or read their slide data. A spy on the global storage is shared by the tests and reset
 * before each one, so the expected writes are complete lists in their exact order.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { TagManagerSdk } from '@zq/analytics';
import { themeWrapper } from '@zq/components';
import { ReactNavigationHelper, storage } from '@zq/core';
import { reducedMotion } from '@zq/platform';
import { Text } from 'react-native';
import { AppEntryLoadingScreen } from '@/app/entry/AppEntryLoadingScreen';
import { createRootStore } from '@/app/store/RootStore';
import { registerScreens } from '@/links/redirect';
import { ONBOARDING_CONFIG } from './firstOnboarding';
import { OnboardingScreen } from './OnboardingScreen';
import { ASSURER_ONBOARDING_CONFIG } from './tours/assurer';
import { CARTES_ONBOARDING_CONFIG } from './tours/cartes';
import { EMPRUNTER_ONBOARDING_CONFIG } from './tours/emprunter';
import { EPARGNER_ONBOARDING_CONFIG } from './tours/epargner';
import { VIREMENTS_ONBOARDING_CONFIG } from './tours/virements';

/**
 * The loose parameter type lets the test name its screens with plain strings.
 */
const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
/**
 * The spy still calls the real `setItem`, so written flags can be read back by the screens under
 * test.
 */
const write = jest.spyOn(storage.Global, 'setItem');

// `mockClear` comes last, so that a write made while the store is created would not count. It
// forgets the recorded calls but keeps the spy in place.
beforeEach(() => {
  createRootStore();
  storage.Global.clearAll();
  write.mockClear();
});

test('opens the requested place after the last slide, and switches on the other tours', async () => {
  jest.spyOn(TagManagerSdk, 'getLastTimeConsentWasSaved').mockResolvedValue(Date.now());
  jest.spyOn(reducedMotion, 'isAsked').mockReturnValue(true);
  // The key matches `DEB_idview` in the initial parameters below, and the returned name matches
  // the last screen of the stack.
  registerScreens({ RIB: () => ({ screen: 'RIB' }) });
  render(
    themeWrapper(
      <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
        <Stack.Navigator>
          <Stack.Screen
            name="AppEntryLoading"
            component={AppEntryLoadingScreen as never}
            initialParams={{ debranchement: { DEB_idview: 'RIB' } }}
          />
          <Stack.Screen name="OnboardingStack">
            {(props) => <OnboardingScreen {...props} typeOnboarding={ONBOARDING_CONFIG} />}
          </Stack.Screen>
          <Stack.Screen name="RIB">{() => <Text>Mon RIB</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );
  await screen.findByRole('button', { name: 'Découvrir' });
  // Showing the first slide must not store anything. The writes expected at the end all come after
  // this point.
  expect(write).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: 'Découvrir' }));
  // The first slide is skipped because its button reads "Découvrir" and was pressed above. Waiting
  // for each title makes sure that the next press lands on the new slide.
  for (const { texts } of ONBOARDING_CONFIG.slice(1)) {
    await screen.findByRole('header', { name: texts.title });
    fireEvent.press(screen.getByRole('button', { name: 'Suivant' }));
  }
  expect(await screen.findByText('Mon RIB')).toBeOnTheScreen();
  // Comparing the whole list also fails on an extra write or another order.
  expect(write.mock.calls).toEqual([
    ['playOnboarding', false],
    ['newAccueilTourAlreadyPlayed', false],
    ['playEpargnerOnboarding', true],
    ['playEmprunterOnboarding', true],
    ['playAssurerOnboarding', true],
    ['playCartesOnboarding', true],
    ['playVirementsOnboarding', true],
  ]);
});

// `onHome` can be used here although it stands at the end, because function declarations are
// hoisted.
test.each([
  [VIREMENTS_ONBOARDING_CONFIG, 'playVirementsOnboarding', { screen: 'Virements' }],
  [CARTES_ONBOARDING_CONFIG, 'playCartesOnboarding', { screen: 'Cartes' }],
  [EPARGNER_ONBOARDING_CONFIG, 'playEpargnerOnboarding', onHome('Epargner')],
  [EMPRUNTER_ONBOARDING_CONFIG, 'playEmprunterOnboarding', onHome('EspacePrets')],
  [ASSURER_ONBOARDING_CONFIG, 'playAssurerOnboarding', onHome('Assurance')],
])('"Passer" leads to the same place as the last slide (tour %#)', async (slides, flag, place) => {
  const navigate = jest.fn();
  // With three slides this expects true, true, false: the last slide has nothing left to skip.
  expect(slides.map(({ passButton }) => !!passButton)).toEqual(
    slides.map((_, index) => index < slides.length - 1),
  );
  slides[0].passButton!.activePassButton!({ navigate });
  // The last button matters in the transfers tour, whose final slide has two: the first leads to
  // another place.
  await slides.at(-1)!.buttons.at(-1)!.onPress!({ navigate, goToNextSlide: () => {} });
  expect(write.mock.calls).toEqual([
    [flag, false],
    [flag, false],
  ]);
  expect(navigate.mock.calls).toEqual([
    ['MainAppSection', place],
    ['MainAppSection', place],
  ]);
});

test('reports presses on the last two slides of the transfers tour as its end', () => {
  // The third slide replaces the usual click name with its own, and both buttons of the fourth
  // share one.
  expect(VIREMENTS_ONBOARDING_CONFIG.map(({ buttons }) => buttons.map(({ clickName }) => clickName))).toEqual(
    [
      ['VerticalTourDiscover'],
      ['VerticalTourNext'],
      ['VerticalTourEnd'],
      ['VerticalTourEnd', 'VerticalTourEnd'],
    ],
  );
});

function onHome(screen: string) {
  return { screen: 'Accueil', params: { screen, initial: false } };
}
