import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, ModalContextProvider, themeWrapper } from '@zq/components';
import { Either, RequestServiceBase, UnansweredError } from '@zq/core';
import { VupriFunctionalError } from './errors';
import { followOrder } from './followOrder';

beforeEach(() => {
  jest.useFakeTimers();
  render(themeWrapper(<ModalContextProvider />));
});
afterEach(() => jest.useRealTimers());

const settle = () => act(() => jest.runAllTimers());
const message = (text: string) => screen.queryByText(text);

/** What is called, with what. */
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
      isAtStep: () => isAtStep,
      done: note('done'),
      refused: note('refused'),
      unanswered: note('unanswered'),
      forget: note('forget'),
    }),
  );
  return calls;
};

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
] as const)('who still has before them what is %s is led on', (name, content) => {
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
] as const)('who has gone on reads which order is %s', (name, calls, texts) => {
  expect(follow(outcomes[name])).toEqual(calls);
  texts.forEach((text) => expect(message(text)).toBeOnTheScreen());
});

test('without an outcome there is nothing to tell', () => {
  expect([follow(undefined, true), follow(undefined), Modal.inFront()]).toEqual([[], [], undefined]);
});

test('each order’s message stays until it is read, whatever else closes it', () => {
  follow(outcomes.done);
  follow(outcomes.done, false, 'Julien');
  act(() => Modal.closeAll());
  settle();
  for (const payee of ['Léa', 'Julien']) {
    expect(message(`Votre virement à ${payee} a été envoyé.`)).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: 'J’ai compris' }));
    settle();
  }
  expect(Modal.inFront()).toBeUndefined();
});

test('a customer who leaves takes their messages along', () => {
  follow(outcomes.done);
  act(() => Modal.closeAll());
  RequestServiceBase.abortAll();
  settle();
  expect(Modal.inFront()).toBeUndefined();
});
