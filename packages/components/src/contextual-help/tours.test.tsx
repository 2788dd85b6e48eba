/*
 * Runs whole tours through the provider, with animation frames under the tests' control. `Screen`
 * exposes the context, `offer` sets the steps, and `start` also lets the waiting frames pass, so
 * that the first step is open when it returns. The tests then press what a customer would press,
 * and check the bubble, the actions and the events. The last test drives a `Tour` without React,
 * to follow its states when loading fails.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { themeWrapper } from '../theme';
import {
  useContextualHelpContext,
  type ContextualHelp,
  type ContextualHelpStepMeta,
} from './contextualHelpContext';
import { ContextualHelpProvider } from './ContextualHelpProvider';
import { ContextualHelpStep } from './ContextualHelpStep';
import { Tour } from './Tour';
// Loaded here, so that compiling it doesn't count towards the first test's time limit.
import '../tooltip/Spotlight';

/**
 * Mock that the React Native preset for Jest gives to native views. The tests need it to report a
 * position, as there is no real layout.
 */
const { measureInWindow } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods')
  .default as {
  measureInWindow: jest.Mock;
};

let frames: (() => void)[] = [];
const passFrames = async (count: number) => {
  for (let frame = 0; frame < count; frame++) {
    // `splice(0)` empties the queue before the callbacks run, so a frame requested by one of them
    // waits for the next turn. The asynchronous `act` also lets promises resolve, which the tour
    // needs after its last frame of waiting.
    await act(async () => frames.splice(0).forEach((draw) => draw()));
  }
};

beforeEach(() => {
  frames = [];
  jest.clearAllMocks();
  // Reports at once a view 200 wide and 40 high, at 10 from the left and 100 from the top.
  measureInWindow.mockImplementation((report) => report(10, 100, 200, 40));
  jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation((draw) => frames.push(() => draw(0)));
});

let help: ContextualHelp;
const Screen = () => {
  // Replaced on each render, so tests must read `help` again after a change instead of keeping an
  // earlier value.
  help = useContextualHelpContext();
  return null;
};

const stop = jest.fn();
const scroll = jest.fn();

const openScreen = () => {
  render(
    themeWrapper(
      <ContextualHelpProvider>
        <Screen />
        <ContextualHelpStep name="first">
          <Text>Comptes</Text>
        </ContextualHelpStep>
        <ContextualHelpStep name="second" withCloseButton={false} stopOnOutsideClick={false}>
          <Text>Cartes</Text>
        </ContextualHelpStep>
        <ContextualHelpStep name="information" isInfosTooltip>
          <Text>Information</Text>
        </ContextualHelpStep>
        <ContextualHelpStep name="last" isScrollToEnd={scroll}>
          <Text>Contact</Text>
        </ContextualHelpStep>
      </ContextualHelpProvider>,
    ),
  );
  // Each call renders a new provider with its own events, so `stop` is never added twice to the
  // same tour.
  help.copilotEvents?.on('stop', stop);
};

const step = (name: string, more: Partial<ContextualHelpStepMeta> = {}): ContextualHelpStepMeta => ({
  name,
  title: `Titre ${name}`,
  label: '',
  buttonLabel: 'Suivant',
  ...more,
});

/**
 * Steps must be set before the tour starts: a `ContextualHelpStep` registers its view only once
 * its name is listed, and `act` lets that effect run.
 */
const offer = (steps: ContextualHelpStepMeta[]) => {
  let leave = () => {};
  act(() => {
    leave = help.initOnboarding(steps);
  });
  return leave;
};

const start = async (steps: ContextualHelpStepMeta[]) => {
  offer(steps);
  act(() => help.startOnboarding());
  // Exactly the number of frames that a tour waits. With fewer, no step would be open yet.
  await passFrames(20);
};

const touchOutside = () => fireEvent.press(screen.getByTestId('spotlight-overlay'));

const press = (label: string) => fireEvent.press(screen.getByRole('button', { name: label }));

test('a tour begins after 20 frames and skips steps without a view', async () => {
  openScreen();
  // No view has the name "absent", so the tour goes from the first step to the last one, though
  // the counter still includes it.
  offer([step('first'), step('absent'), step('last', { buttonLabel: 'Terminer' })]);
  act(() => help.startOnboarding());
  expect(help.hasOnboardingOnScreen).toBe(true);
  await passFrames(19);
  expect(screen.queryByText('Titre first')).toBeNull();
  await passFrames(1);
  expect(screen.getByText('Titre first')).toBeTruthy();
  expect(screen.getByText('1/3')).toBeTruthy();

  press('Suivant');
  expect(screen.getByText('3/3')).toBeTruthy();
  expect(scroll).toHaveBeenCalledTimes(1);
  expect(stop).not.toHaveBeenCalled();
  press('Terminer');
  expect(screen.queryByText('3/3')).toBeNull();
  expect(stop).toHaveBeenCalledTimes(1);
  // Ending a tour removes only its current step. The flag stays true until the tour is cleared.
  expect(help.hasOnboardingOnScreen).toBe(true);
});

test('each way to leave a step runs its own action and emits an event', async () => {
  const shown = jest.fn();
  const closed = jest.fn();
  const pressed = jest.fn();
  const changed = jest.fn();
  openScreen();
  help.copilotEvents?.on('stepChange', ({ name }) => changed(name));
  const actions = {
    onUseEffectAction: shown,
    additionalCloseAction: closed,
    additionalMainButtonAction: pressed,
  };
  const tour = [step('first', actions), step('second')];

  await start(tour);
  press('Fermer');
  // The counts add up over the three rounds of this test. Here the close button has run its action
  // and ended the tour, without the main button's action.
  expect([shown, closed, pressed, stop].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 0, 1]);

  await start(tour);
  touchOutside();
  // A press outside ends the tour as well, but the count of the close action stays at 1.
  expect([shown, closed, pressed, stop].map(({ mock }) => mock.calls.length)).toEqual([2, 1, 0, 2]);

  await start(tour);
  press('Suivant');
  expect(pressed).toHaveBeenCalledTimes(1);
  // The three starts each open "first", and the press on the main button then opens "second".
  expect(changed.mock.calls.flat()).toEqual(['first', 'first', 'first', 'second']);

  // This step has no close button, and a press outside doesn't end the tour.
  expect(screen.queryByLabelText('Fermer')).toBeNull();
  touchOutside();
  expect(screen.getByText('2/2')).toBeTruthy();
});

test('a cleared tour disappears at once, or never starts', async () => {
  openScreen();
  await start([step('first')]);
  act(() => help.clearOnboarding());
  expect(screen.queryByText('1/1')).toBeNull();
  expect(help).toMatchObject({ steps: [], hasOnboardingOnScreen: false });

  offer([step('first')]);
  act(() => help.startOnboarding());
  // Clears the tour half-way through its wait. The frames still run to their end, but the tour
  // then finds its flag false and shows nothing.
  await passFrames(10);
  act(() => help.clearOnboarding());
  await passFrames(20);
  expect(screen.queryByText('1/1')).toBeNull();
});

test('leaving a screen removes its own tour, but no other', async () => {
  openScreen();
  const leave = offer([step('first')]);
  act(() => help.startOnboarding());
  await passFrames(20);
  expect(screen.getByText('1/1')).toBeTruthy();
  act(leave);
  expect(screen.queryByText('1/1')).toBeNull();

  offer([step('last')]);
  // This function belongs to the first tour. The tour compares the arrays of steps by identity,
  // finds another one in place and leaves it alone.
  act(leave);
  expect(help.steps).toHaveLength(1);
});

test('a tour without any view ends at once', async () => {
  openScreen();
  await start([step('absent')]);
  expect(help.hasOnboardingOnScreen).toBe(false);
  // Clearing a tour emits no event, and no step was ever open.
  expect(stop).not.toHaveBeenCalled();
});

test('a tour stays on a view that is mounted again, and skips one that is removed', async () => {
  // A new key makes React remove the view and mount another under the same name. Without a key,
  // the view is gone for good.
  const draw = (key?: string) =>
    themeWrapper(
      <ContextualHelpProvider>
        <Screen />
        {key && (
          <ContextualHelpStep key={key} name="first">
            <Text>Comptes</Text>
          </ContextualHelpStep>
        )}
        <ContextualHelpStep name="last">
          <Text>Contact</Text>
        </ContextualHelpStep>
      </ContextualHelpProvider>,
    );
  render(draw('before'));
  await start([step('first'), step('last')]);
  screen.rerender(draw('after'));
  // The removal asks for one frame before the tour decides. By then the new view is registered, so
  // the step stays; in the second case nothing is found and the tour goes on to "last".
  await passFrames(1);
  expect(screen.getByText('Titre first')).toBeTruthy();
  screen.rerender(draw());
  await passFrames(1);
  expect(screen.getByText('Titre last')).toBeTruthy();
});

test('an information bubble has no counter and no main button', async () => {
  openScreen();
  await start([step('information', { title: '', label: 'À savoir' })]);
  expect(screen.getByText('À savoir')).toBeTruthy();
  expect(screen.queryByTestId('contextual-help-title')).toBeNull();
  expect(screen.queryByTestId('contextual-help-steps')).toBeNull();
  expect(screen.queryByTestId('contextual-help-button')).toBeNull();
});

test('a tour is cleared without an error if its code fails to load', async () => {
  const states: boolean[] = [];
  const tour = new Tour(({ hasOnboardingOnScreen }) => states.push(hasOnboardingOnScreen));
  const code = Promise.reject(new Error('Loading chunk failed'));
  const listen = jest.spyOn(code, 'then');
  tour.start(code);
  // Checked before any frame passes: the tour must handle the promise at once, or its failure
  // would count as an unhandled rejection during the wait.
  expect(listen).toHaveBeenCalled();
  await passFrames(20);
  // The start gives true. The failure gives false only after the 20 frames, when the tour is
  // cleared.
  expect(states).toEqual([true, false]);
});
