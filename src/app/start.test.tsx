/*
 * Plays a customer's first visit against a simulated bank: introduction, consent, sign-in, a tour
 * of the tabs and a transfer confirmed by the secret code. It is one long chain, so each step
 * needs the screen that the step before it opened. The helpers wait until an element appears
 * before they use it.
 */
import { configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppRegistry, Platform } from 'react-native';
import { connectToBank } from '../../sandbox/testing';

// Uses the phone's own modules. Other tests use the browser's stand-ins, which can be told how to answer.
jest.unmock('../../packages/platform/src/biometrics/biometrics');
jest.unmock('../../packages/platform/src/oob-sdk/oobSdk');
jest.mock('@react-native-community/datetimepicker', () => ({}));

/** Beginning of the names of the keypad's keys. */
const KEY = /^Ligne du/;

/**
 * Limits each single wait to 60 seconds. The whole test gets five times that, 300 seconds, because
 * many waits follow each other.
 */
const PATIENCE_MS = 60_000;
configure({ asyncUtilTimeout: PATIENCE_MS });

/**
 * Waits for at least one match and presses the first, so a name that occurs twice doesn't fail the
 * test.
 */
const press = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('button', { name }))[0]);

const fill = async (name: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(name), text);

const seeTitle = (name: string | RegExp) => screen.findByRole('header', { name });

/**
 * Presses a tab. Other buttons can have the same name, but the tabs come last. An iPhone reports them as
 * buttons.
 */
const openTab = async (name: RegExp) => {
  const role = Platform.OS === 'ios' ? 'button' : 'tab';
  fireEvent.press((await screen.findAllByRole(role, { name })).at(-1)!);
};

test(
  'a customer can go from the first start to their accounts, and make a transfer',
  async () => {
    const { bank } = connectToBank({ operationsPerBatch: 10 });
    // Only watches: the real `draw` still runs, and its results show where each digit lies.
    const drawKeypad = jest.spyOn(bank.world.keypads, 'draw');
    const typeSecretCode = async () => {
      const keys = await screen.findAllByRole('button', { name: KEY });
      // Takes the latest draw, because the sign-in and the transfer each ask for the code. If
      // `digits` starts with 7, 1, 4, the digit 1 has index 1, and the second key is pressed.
      const { digits } = drawKeypad.mock.results.at(-1)!.value as { digits: number[] };
      for (const digit of '123456') {
        fireEvent.press(keys[digits.indexOf(Number(digit))]);
      }
      await press('Valider le code secret');
    };

    // Must be in place before `index` is loaded, because loading it registers the application.
    const register = jest.spyOn(AppRegistry, 'registerComponent');
    require('../../index');
    // `start.ts` also registers the name `zqmobile`, so the call is picked by `main`, the name
    // that Expo uses. What is registered is a function that returns the component, hence the last
    // pair of brackets.
    const Application = register.mock.calls.find(([name]) => name === 'main')![1]();
    render(<Application />);

    await press('Découvrir');
    for (const slide of [/nombreuses possibilités/, /ses notifications/, /est personnalisée/]) {
      await seeTitle(slide);
      await press('Suivant');
    }
    await press('Tout accepter');
    await press('Accéder à mes comptes');
    await fill('Saisissez votre identifiant', '10000001');
    await press('Valider le code client');
    await typeSecretCode();

    await seeTitle('Mes comptes courants');
    await press(/Compte joint/);
    // Waits for a date heading. `(er)?` allows the first of a month, and `\p{L}` also matches
    // accented letters, as in août.
    await screen.findAllByText(/^\d+(er)? \p{L}+ \d{4}$/u);

    // Virements comes last, because the transfer below starts from that tab.
    for (const [tab, title] of [
      [/^Cartes/, 'Vos cartes'],
      [/^Contact/, 'Contact'],
      [/^Autres/, 'Autres'],
      [/^Virements/, 'Virements'],
    ] as const) {
      await openTab(tab);
      await seeTitle(title);
    }

    await press('Virements');
    await press(/Livret A/);
    await press(/Compte joint/);
    await fill('Montant', '12,50');
    await press('Valider le montant');
    await press(/^Virement classique/);
    await press('Loyer');
    await press('Suivant');
    // The bank first checks the transfer, and a press before its answer does nothing. So the press is
    // repeated.
    await waitFor(
      () => {
        // `queryAllByRole` returns an empty list where `findAllByRole` would wait. The error
        // thrown below makes `waitFor` try again after 500 ms, until the keypad is there.
        if (!screen.queryAllByRole('button', { name: KEY }).length) {
          fireEvent.press(screen.getByRole('button', { name: 'Valider le virement' }));
          throw new Error('Nobody asks for the secret code');
        }
      },
      { interval: 500 },
    );
    await typeSecretCode();
    expect(await screen.findByText(/a bien été pris en compte/)).toBeOnTheScreen();
  },
  5 * PATIENCE_MS,
);
