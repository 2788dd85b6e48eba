/*
 * Checks what `followOrder` does with each outcome of an order: which callback runs, with which
 * value, and which message the customer sees. `follow` hands over callbacks that only record their
 * calls, so a test compares the whole list and also notices a call too many. Messages open through
 * the shared `Modal`, for which `beforeEach` renders a provider. The timers are fake because a
 * closed message comes back through `setTimeout`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ZoneNotPassedError } from '@zq/authentication';
import { Modal, ModalContextProvider, themeWrapper } from '@zq/components';
import { Either, RequestServiceBase, TechnicalError, UnansweredError } from '@zq/core';
import { VupriFunctionalError } from './errors';
import { followOrder, nameTransfer } from './followOrder';

beforeEach(() => {
  jest.useFakeTimers();
  render(themeWrapper(<ModalContextProvider />));
});
afterEach(() => jest.useRealTimers());

/**
 * Runs the waiting timers, such as the one in `onDismiss` that shows a closed message again, and
 * lets React apply the result before the next check.
 */
const settle = () => act(() => jest.runAllTimers());
const message = (text: string) => screen.queryByText(text);

/** Follows an order. Returns the functions that were called, with their values. */
const follow = (outcome: Either<Error, string> | undefined, isAtStep = false, payee = 'Léa') => {
  const calls: unknown[][] = [];
  const note =
    (name: string) =>
    (...values: unknown[]) =>
      void calls.push([name, ...values]);
  act(() =>
    followOrder(outcome, {
      name: `Votre virement à ${payee}`,
      participle: 'envoyé',
      list: 'vos virements',
      // `isHeld` is left out, so its default of true applies. That is why `forget` is expected
      // below once the customer has left.
      isAtStep: () => isAtStep,
      done: note('done'),
      refused: note('refused'),
      unanswered: note('unanswered'),
      forget: note('forget'),
    }),
  );
  return calls;
};

/**
 * The tags are there on purpose: the message is later looked up as "Le compte est clos.", so it
 * has to be rendered as HTML.
 */
const refusal = new VupriFunctionalError({ action: 'Le compte est <b>clos</b>.' });
const silence = new UnansweredError();
const outcomes = {
  done: Either.right('number'),
  refused: Either.left(refusal),
  unanswered: Either.left(silence),
};

test.each([
  ['done', 'number'],
  ['refused', refusal],
  ['unanswered', silence],
] as const)('only calls `%s` if the customer is still at the order', (name, content) => {
  expect(follow(outcomes[name], true)).toEqual([[name, content]]);
  expect(Modal.inFront()).toBeUndefined();
});

test.each([
  ['done', [['forget']], ['Votre virement à Léa a été envoyé.']],
  ['refused', [], ["Votre virement à Léa n'a pas été envoyé.", 'Le compte est clos.']],
  [
    'unanswered',
    [['forget']],
    ['Votre virement à Léa a peut-être été envoyé. Consultez vos virements avant de recommencer.'],
  ],
] as const)('names the order in a message if the customer has left it: %s', (name, calls, texts) => {
  // A refused order expects no `forget`: the bank hasn't carried it out, so nothing has to be
  // closed to prevent a second one.
  expect(follow(outcomes[name])).toEqual(calls);
  texts.forEach((text) => expect(message(text)).toBeOnTheScreen());
});

test.each([true, false])(
  'says that an order wasn’t sent if it was stopped in a security zone (still at the order: %s)',
  (isAtStep) => {
    // A service returns an error of its own, with the reason as its cause.
    const notPassed = Object.assign(new TechnicalError(), { cause: new ZoneNotPassedError() });
    // The zone is checked before the step, so no callback runs even when `isAtStep` returns true,
    // and the text of the wrapping error stays hidden.
    expect(follow(Either.left(notPassed), isAtStep)).toEqual([]);
    expect(message("Votre virement à Léa n'a pas été envoyé.")).toBeOnTheScreen();
    expect(message(notPassed.userFriendlyMessage)).toBeNull();
  },
);

test('does nothing without an outcome', () => {
  expect([follow(undefined, true), follow(undefined), Modal.inFront()]).toEqual([[], [], undefined]);
});

test('shows the message of each order until the customer has read it', () => {
  follow(outcomes.done);
  follow(outcomes.done, false, 'Julien');
  act(() => Modal.closeAll());
  settle();
  for (const payee of ['Léa', 'Julien']) {
    expect(message(`Votre virement à ${payee} a été envoyé.`)).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: 'J’ai compris' }));
    // A message that had only been dismissed would open again here. After the button it must stay
    // closed, or the last check would find it in front.
    settle();
  }
  expect(Modal.inFront()).toBeUndefined();
});

test('closes the messages when the session ends', () => {
  follow(outcomes.done);
  act(() => Modal.closeAll());
  // The order matters: the messages close first, then the session ends, and only then does the
  // timer run. By that time `isCustomerThere` returns false and nothing opens again.
  RequestServiceBase.abortAll();
  settle();
  expect(Modal.inFront()).toBeUndefined();
});

test('names a transfer whose amount comes as a number', () => {
  expect(nameTransfer(150.5, 'Léa')).toBe('Votre virement de 150,50 € à Léa');
});
