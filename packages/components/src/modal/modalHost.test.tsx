/*
 * Sends requests to the modal host through the functions that application code calls, and checks
 * what the customer then sees and which callbacks run. Before each test, a new host is mounted
 * around a small screen, under fake timers. A test usually requests modals with `show`, lets time
 * pass with `settle` and closes them with `press`.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { ConsumedError, RemoteData, TechnicalError } from '@zq/core';
import { Modal as Window, Text, View } from 'react-native';
import { countChanges } from './changes';
import { handleError, handleRemoteFailure, showDialogModal, showErrorModal, showInfoModal } from './messages';
import { Modal } from './Modal';
import { useModalContext } from './modalContext';
import { ModalContextProvider } from './ModalContextProvider';
import { ModalPlace } from './ModalPlace';
import type { ModalSettings } from './settings';

/**
 * Context value from the latest render of `Application`, so that a test can call `closeModal` from
 * outside a component.
 */
let host: ReturnType<typeof useModalContext>;

const Application = () => {
  host = useModalContext();
  return <Text>Mes comptes</Text>;
};

/**
 * The content repeats the id, so that a test can find a modal by it. An override replaces a whole
 * property: whoever passes `modalProps` must state `isVisible` again.
 */
const request = (uniqueID: string, settings: Partial<ModalSettings> = {}): ModalSettings => ({
  uniqueID,
  modalProps: { isVisible: true },
  modalKind: 'dialog',
  modalChildren: <Text>{uniqueID}</Text>,
  ...settings,
});

const hidden = (uniqueID: string) => request(uniqueID, { modalProps: { isVisible: false } });
/**
 * Lets no time pass, so several requests can arrive while the first modal is still opening.
 */
const show = (settings: ModalSettings) => act(() => Modal.show(settings));
/**
 * One second is longer than the default animations, which take 300 each.
 */
const settle = () => act(() => jest.advanceTimersByTime(1000));

beforeEach(() => {
  // Comes before `render`, so that timers started while mounting are fake, too.
  jest.useFakeTimers();
  render(
    <ModalContextProvider>
      <Application />
    </ModalContextProvider>,
  );
});

afterEach(() => jest.useRealTimers());

/**
 * `getByRole` throws unless exactly one button has this name, so each press also checks that no
 * second modal offers the same button.
 */
const press = (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  settle();
};
const pressBack = () => {
  // React Native reports the back button through `onRequestClose` of its own modal, which is
  // called directly here.
  act(() => void screen.UNSAFE_getByType(Window).props.onRequestClose());
  settle();
};

test('shows modals one after the other', () => {
  const onShowSecond = jest.fn();
  show(request('premier'));
  show(request('second', { onShowModal: onShowSecond }));
  settle();
  expect(screen.getByText('premier')).toBeOnTheScreen();
  expect(screen.queryByText('second')).toBeNull();
  // A waiting modal must not report that it was shown, or it would be tracked without having been
  // seen.
  expect(onShowSecond).not.toHaveBeenCalled();

  // This is the default label of the backdrop, so the press lands beside the modal.
  press('Fermer la modal');
  expect(screen.queryByText('premier')).toBeNull();
  expect(screen.getByText('second')).toBeOnTheScreen();
  expect(onShowSecond).toHaveBeenCalledTimes(1);
});

test('each modal that appears or closes counts, but none that waits or changes', () => {
  // The counter belongs to the module and keeps its value between tests, so only differences from
  // this start mean anything.
  const start = countChanges();
  const count = () => countChanges() - start;
  show(request('premier'));
  expect(count()).toBe(1);
  show(request('second'));
  // This replaces the modal on screen, which draws it again without counting as a change.
  show(request('premier', { modalChildren: 'Un instant' }));
  expect(count()).toBe(1);
  settle();
  press('Fermer la modal');
  const changed = count();
  // Only growth matters: closing one modal and showing the next may count as one change or as
  // several.
  expect(changed).toBeGreaterThan(1);
  press('Fermer la modal');
  expect(count()).toBeGreaterThan(changed);
});

test('a request with the same id replaces the earlier one and keeps its turn', () => {
  const onShowModal = jest.fn();
  show(request('premier'));
  show(request('second'));
  show(request('troisième'));
  // The first modal is on screen, so its replacement is drawn at once, with the character
  // references in its text decoded. The second is still waiting and is replaced silently.
  show(request('premier', { modalChildren: 'L&#39;op&eacute;ration', onShowModal }));
  show(request('second', { modalChildren: <Text>second, modifié</Text> }));
  settle();
  expect(screen.getByText("L'opération")).toBeOnTheScreen();
  expect(onShowModal).toHaveBeenCalledTimes(1);

  press('Fermer la modal');
  expect(screen.getByText('second, modifié')).toBeOnTheScreen();
});

test('a failure that a screen shows itself is not reported again later', () => {
  const failure = request('panne', { yieldsToScreen: true });
  show(request('premier'));
  show(failure);
  show(request('troisième'));
  // Removes the failure from between the other two, so the third follows the first directly.
  act(() => Modal.yieldToScreen());
  settle();
  press('Fermer la modal');
  expect(screen.getByText('troisième')).toBeOnTheScreen();

  show(failure);
  press('Fermer la modal');
  // The failure is now in front. Without an argument, `yieldToScreen` spares the modal on screen,
  // and only `true` closes that one, too.
  act(() => Modal.yieldToScreen());
  expect(screen.getByText('panne')).toBeOnTheScreen();
  act(() => Modal.yieldToScreen(true));
  expect(Modal.inFront()).toBeUndefined();
});

test('a modal that fails to render closes, and the next one shows', () => {
  // React logs an error that occurs while rendering, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation();
  const onUserClose = jest.fn();
  // React can't render a plain object as a child and throws. The cast gets it past the type check.
  const damaged = { texte: 'Solde' } as unknown as string;
  show(request('damaged', { modalChildren: <Text>{damaged}</Text>, onUserClose }));
  settle();
  // The failure counts as a closing by the customer, so code that waits for an answer isn't left
  // waiting.
  expect(onUserClose).toHaveBeenCalled();
  expect(screen.getByText('Mes comptes')).toBeOnTheScreen();
  show(request('next'));
  settle();
  expect(screen.getByText('next')).toBeOnTheScreen();
});

test('a hidden request removes only the modal with its id', () => {
  const onModalHide = jest.fn();
  const onUserClose = jest.fn();
  show(request('premier', { modalProps: { isVisible: true, onModalHide }, onUserClose }));
  show(request('second'));
  show(request('troisième'));
  // Nothing has this id, so the hidden request is neither queued nor allowed to close the modal in
  // front.
  show(hidden('inconnu'));
  show(hidden('second'));
  settle();
  expect(screen.getByText('premier')).toBeOnTheScreen();

  // The hidden request takes the place of the earlier one before it closes, so it has to bring
  // `onModalHide` along for the callback to run.
  show({ ...hidden('premier'), modalProps: { isVisible: false, onModalHide } });
  settle();
  expect(screen.getByText('troisième')).toBeOnTheScreen();
  expect(onModalHide).toHaveBeenCalledTimes(1);
  expect(onUserClose).not.toHaveBeenCalled();
});

test('a double tap closes only one modal', () => {
  show(request('premier'));
  show(request('second'));
  settle();
  // A function, because the buttons on screen can differ after each press.
  const backdrop = () => screen.getAllByRole('button', { name: 'Fermer la modal' });
  fireEvent.press(backdrop()[0]);
  // No time has passed since the first press, so this second tap hits whatever buttons exist
  // during the change. If it closed a modal as well, the second one would be gone.
  backdrop().forEach((each) => fireEvent.press(each));
  settle();
  expect(screen.getByText('second')).toBeOnTheScreen();
});

test('closing all modals drops those that wait and does not count as an answer', () => {
  const callbacks = { onShowModal: jest.fn(), onUserClose: jest.fn() };
  show(request('premier'));
  show(request('second', callbacks));
  show(request('troisième', callbacks));
  // The value `true` also drops the two that wait, so neither gets its turn when the first one
  // goes.
  act(() => void host.closeModal(true));
  settle();
  expect(screen.queryByRole('button')).toBeNull();
  expect(callbacks.onShowModal).not.toHaveBeenCalled();
  expect(callbacks.onUserClose).not.toHaveBeenCalled();

  const afterClose = jest.fn();
  // With nothing left to close, the callback still runs, but later and not within the call.
  host.closeModal().then(afterClose);
  expect(afterClose).not.toHaveBeenCalled();
  settle();
  expect(afterClose).toHaveBeenCalledTimes(1);
});

test('closing all modals runs `onDismiss` of those on screen and those that wait', () => {
  const dismissed: string[] = [];
  const ask = (question: string) =>
    show(request(question, { onUserClose: jest.fn(), onDismiss: () => dismissed.push(question) }));
  ask('premier');
  ask('second');
  settle();
  press('Fermer la modal');
  // Here the customer closed the modal, which is an answer and not a dismissal.
  expect(dismissed).toEqual([]);

  ask('troisième');
  // This one opens another modal when it is dismissed. The new one must stay.
  show(request('quatrième', { onDismiss: () => Modal.show(request('cinquième')) }));
  // `ModalQueue` empties its list before it runs the callbacks. A modal requested by one of them
  // therefore joins an empty list and isn't dropped with the others.
  act(() => Modal.closeAll());
  settle();
  expect(dismissed).toEqual(['second', 'troisième']);
  expect(screen.getByText('cinquième')).toBeOnTheScreen();
});

test('the button of a modal can open the next modal', () => {
  // Both messages have the same default id. The closing of the first must not take away the
  // second, which is requested by the first one's button.
  act(() =>
    showErrorModal({ message: 'Code refusé', onPress: () => showErrorModal({ message: 'Accès bloqué' }) }),
  );
  settle();
  press('Fermer');
  expect(screen.getByText('Accès bloqué')).toBeOnTheScreen();
  press('Fermer');
  expect(screen.queryByRole('button')).toBeNull();
});

test('an iPhone shows a modal only in the window in front', () => {
  // The keys keep the lower window mounted when the upper one leaves, as with real windows.
  const open = (...screens: string[]) =>
    screen.rerender(
      <ModalContextProvider>
        <Application />
        {screens.map((name) => (
          <View key={name} testID={name}>
            <ModalPlace />
          </View>
        ))}
      </ModalContextProvider>,
    );
  // The place that opened last draws the modals, here the one in `sign-in`.
  open('assistant', 'sign-in');
  show(request('premier'));
  settle();
  // Finding it twice would mean that both windows draw it.
  expect(screen.getAllByText('premier')).toHaveLength(1);
  expect(within(screen.getByTestId('sign-in')).getByText('premier')).toBeOnTheScreen();

  // The modal is still open, so it moves to the window below.
  open('assistant');
  settle();
  expect(within(screen.getByTestId('assistant')).getByText('premier')).toBeOnTheScreen();
  // Without any place, the host draws the modal itself, and it can still be closed.
  open();
  settle();
  press('Fermer la modal');
  expect(screen.queryByText('premier')).toBeNull();
});

test('a modal that is closing while a window opens over it still reports that it has closed', () => {
  const onModalHide = jest.fn();
  show(request('question', { modalProps: { isVisible: true, onModalHide } }));
  settle();
  // Doesn't use `press`, which would let the closing finish. The new place has to mount in the
  // middle of it, and `onModalHide` must then be neither lost nor repeated.
  fireEvent.press(screen.getByRole('button', { name: 'Fermer la modal' }));
  screen.rerender(
    <ModalContextProvider>
      <Application />
      <ModalPlace />
    </ModalContextProvider>,
  );
  settle();
  expect(onModalHide).toHaveBeenCalledTimes(1);
});

describe('ways to close a modal', () => {
  // Opens a question and returns a function that reads how often each answer was given, first
  // "yes", then "no".
  const question = () => {
    const yes = jest.fn();
    const no = jest.fn();
    act(() =>
      showDialogModal({
        message: 'Supprimer ce bénéficiaire ?',
        primaryButton: { text: 'Supprimer', onPress: yes },
        secondaryButton: { text: 'Annuler', onPress: no },
      }),
    );
    settle();
    return () => [yes.mock.calls.length, no.mock.calls.length];
  };

  // Leaving without an answer counts as "no". The action of the second button is also the one for
  // closing, so the count of 1 shows that it doesn't run twice.
  test.each([
    ['its first button', () => press('Supprimer'), [1, 0]],
    ['its second button', () => press('Annuler'), [0, 1]],
    ['a press beside it', () => press('Fermer la modal'), [0, 1]],
    ['the back button of the device', pressBack, [0, 1]],
  ])('%s', (_, leave, answers) => {
    const answered = question();
    leave();
    expect(answered()).toEqual(answers);
    expect(screen.queryByText('Supprimer ce bénéficiaire ?')).toBeNull();
  });

  test('an info modal without a button closes on a press outside it', () => {
    act(() => showInfoModal({ message: 'Service disponible dès 7 h' }));
    settle();
    // The only button is the backdrop, since the message has neither a button nor a close icon.
    expect(screen.getAllByRole('button')).toHaveLength(1);
    press('Fermer la modal');
    expect(screen.queryByText('Service disponible dès 7 h')).toBeNull();
  });
});

test('shows the error of a failed load, unless the customer has already seen it', () => {
  const error = new TechnicalError();
  // None of these four has anything to report: no result yet, a success, an error already seen,
  // and no error at all.
  act(() => {
    handleRemoteFailure(RemoteData.initial());
    handleRemoteFailure(RemoteData.success(1));
    handleRemoteFailure(RemoteData.failure(new ConsumedError(error)));
    handleError(undefined);
  });
  settle();
  expect(screen.queryByRole('button')).toBeNull();

  // The same error, no longer wrapped as seen, does appear.
  act(() => handleRemoteFailure(RemoteData.failure(error)));
  settle();
  expect(screen.getByText(error.userFriendlyMessage)).toBeOnTheScreen();
});

test('a request without a mounted host does nothing', () => {
  // Removes the host that was mounted before the test.
  screen.unmount();
  expect(() => showErrorModal({ message: 'Service indisponible' })).not.toThrow();
});
