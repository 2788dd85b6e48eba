/*
 * Tests the waiting screen of the tablet together with its polling hook, with scripted answers
 * from the bank. `open` queues those answers and shows the screen for a caller, whose callbacks
 * write each outcome to `answers`. The tests then let time pass, press a button or remove the
 * screen, and compare `answers` and the request log with what the caller and the bank should have
 * received.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { connectToBank } from '../../../../sandbox/testing';
import { openForCaller, removeScreen } from '../testing';
import { PoolingTransactionScreen } from './PoolingTransactionScreen';

const STATUS = 'oob_signstatus.json';
const ABORT = 'oob_abortsign.json';

/**
 * `fail` accepts a complete reply, so a body with the status "OK" lets it script ordinary answers
 * as well as faults.
 */
const answer = (donnees: object) => ({
  body: JSON.stringify({ commun: { statut: 'OK', raison: null, action: null }, donnees }),
});

/**
 * Opens the screen of a tablet that waits for an approval. `statuses` are the bank's answers in
 * turn. The last one repeats.
 */
const open = (...statuses: string[]) => {
  const bank = connectToBank();
  // The bank uses the newest answer first.
  statuses.toReversed().forEach((transaction_status, position) => {
    // With "in_progress", "in_progress", "available", the endless "available" is registered first
    // and each "in_progress" after it for one use. The bank then returns them in the order of the
    // arguments.
    bank.fail(STATUS, { ...answer({ transaction_status }), times: position === 0 ? Infinity : 1 });
  });
  bank.fail(ABORT, answer({ unavailibility_reason: null }));
  const answers = openForCaller(OobRoutes.POOLING_TRANSACTION, PoolingTransactionScreen, {
    transactionId: '42',
    terminalName: 'Téléphone de Léa',
    zqSiteBaseUrl: 'https://bank.test/acces',
    expiration_date_hh: '14',
    expiration_date_mm: '05',
  });
  return { ...bank, answers };
};

test('asks the bank again five seconds after each answer, until the customer has approved on the phone', async () => {
  // `pass` waits for the real `setImmediate`. A fake one wouldn't fire by itself, and the test
  // would hang.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const { answers, log } = open('in_progress', 'in_progress', 'available');
  const pass = (ms: number) =>
    act(async () => {
      // Moving the clock only starts the request. The two turns of the event loop after it let the
      // answer arrive and the next pause begin.
      jest.advanceTimersByTime(ms);
      await new Promise(setImmediate);
      await new Promise(setImmediate);
    });
  await pass(0);
  expect(screen.getByText("Vous avez jusqu'à 14H05 pour accepter l'opération.")).toBeOnTheScreen();
  // The first question goes out at 0 ms. At 4999 ms it is still the only one, the second follows
  // at 5000 and the third at 10 000.
  await pass(4999);
  expect(log(STATUS)).toHaveLength(1);
  await pass(1);
  await pass(5000);
  expect(log(STATUS)).toHaveLength(3);
  expect(screen.getByText('Cette opération a bien été validée.')).toBeOnTheScreen();
  expect(answers).toEqual(['approved']);
  fireEvent.press(screen.getByRole('button', { name: 'Continuer' }));
  await pass(10_000);
  // "Continuer" removes the screen, which sends the one abort. The approval is already known by
  // then, so the caller hears nothing more, and no fourth question follows.
  expect([log(STATUS).length, log(ABORT).length, answers]).toEqual([3, 1, ['approved']]);
  jest.useRealTimers();
});

test.each([
  ['a refusal if the customer refuses on the phone', 'rejected', {}, ['refused']],
  ['a failure if the bank returns an unknown status', 'gone', {}, ['failed']],
  ['a refusal if the customer leaves and the bank takes the request back', 'in_progress', {}, ['refused']],
  [
    'that the customer left, if the bank can not take the request back',
    'in_progress',
    { status: 503 },
    ['left'],
  ],
])('reports %s', async (_, status, fault, expected) => {
  const { answers, log, fail } = open(status);
  if ('status' in fault) {
    // This fault is newer than the successful abort answer from `open`, so the bank uses it first.
    fail(ABORT, fault);
  }
  await waitFor(() => expect(log(STATUS)).toHaveLength(1));
  if (status === 'in_progress') {
    // The other statuses end the wait by themselves. "in_progress" needs the customer to leave.
    removeScreen();
  }
  await waitFor(() => expect(answers).toEqual(expected));
});

test('after the time limit, "Réessayer" returns to the screen that asked for the approval', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const { answers } = open('aborted');
  expect(await screen.findByText(/^Le delai de validation a expiré/)).toBeOnTheScreen();
  expect(announce.mock.calls.map(([text]) => text)).toEqual([expect.stringMatching(/^Le delai/)]);
  fireEvent.press(screen.getByRole('button', { name: 'Réessayer' }));
  // The button itself only removes the screen. The refusal comes from the abort request that the
  // loss of focus sends.
  await waitFor(() => expect(answers).toEqual(['refused']));
});

// Both cases send an abort. Leaving keeps the approval "open", so the hook asks for the status
// once more and finds "available". Cancelling marks it as "ended" first, so that question is
// skipped and the outcome is a refusal.
test.each([
  ['counts if the customer then leaves the tablet', () => removeScreen(), ['approved']],
  [
    'does not count if the customer then cancels on the tablet',
    () => fireEvent.press(screen.getByRole('button', { name: "Annuler l'opération" })),
    ['refused'],
  ],
])('an approval that the tablet does not know yet %s', async (_, act, expected) => {
  const { answers, log } = open('in_progress', 'available');
  await waitFor(() => expect(log(STATUS)).toHaveLength(1));
  act();
  await waitFor(() => expect(answers).toEqual(expected));
});
