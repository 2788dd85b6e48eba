import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { connectToBank } from '../../../../sandbox/testing';
import { openForCaller, removeScreen } from '../testing';
import { PoolingTransactionScreen } from './PoolingTransactionScreen';

const STATUS = 'oob_signstatus.json';
const ABORT = 'oob_abortsign.json';

const answer = (donnees: object) => ({
  body: JSON.stringify({ commun: { statut: 'OK', raison: null, action: null }, donnees }),
});

/** A tablet asks for an approval; these are the bank's answers about it, and the last one holds. */
const open = (...statuses: string[]) => {
  const bank = connectToBank();
  // The newest answer is given first.
  statuses.toReversed().forEach((transaction_status, position) => {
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

test('the bank is asked again five seconds after each answer, until the phone has approved', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const { answers, log } = open('in_progress', 'in_progress', 'available');
  const pass = (ms: number) =>
    act(async () => {
      jest.advanceTimersByTime(ms);
      await new Promise(setImmediate);
      await new Promise(setImmediate);
    });
  await pass(0);
  expect(screen.getByText("Vous avez jusqu'à 14H05 pour accepter l'opération.")).toBeOnTheScreen();
  await pass(4999);
  expect(log(STATUS)).toHaveLength(1);
  await pass(1);
  await pass(5000);
  expect(log(STATUS)).toHaveLength(3);
  expect(screen.getByText('Cette opération a bien été validée.')).toBeOnTheScreen();
  expect(answers).toEqual(['approved']);
  fireEvent.press(screen.getByRole('button', { name: 'Continuer' }));
  await pass(10_000);
  expect([log(STATUS).length, log(ABORT).length, answers]).toEqual([3, 1, ['approved']]);
  jest.useRealTimers();
});

test.each([
  ['refused on the phone', 'rejected', {}, ['refused']],
  ['in a state that nobody knows', 'gone', {}, ['failed']],
  ['left, and taken back', 'in_progress', {}, ['refused']],
  ['left, and could not be taken back', 'in_progress', { status: 503 }, ['left']],
])('a request that was %s', async (_, status, fault, expected) => {
  const { answers, log, fail } = open(status);
  if ('status' in fault) {
    fail(ABORT, fault);
  }
  await waitFor(() => expect(log(STATUS)).toHaveLength(1));
  if (status === 'in_progress') {
    removeScreen();
  }
  await waitFor(() => expect(answers).toEqual(expected));
});

test('a request that nobody answered in time can be made again', async () => {
  const { answers } = open('aborted');
  expect(await screen.findByText(/^Le delai de validation a expiré/)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Réessayer' }));
  await waitFor(() => expect(answers).toEqual(['refused']));
});

test.each([
  ['leaves', () => removeScreen(), ['approved']],
  [
    'cancels',
    () => fireEvent.press(screen.getByRole('button', { name: "Annuler l'opération" })),
    ['refused'],
  ],
])('who has approved on their phone, and then %s before the tablet knows', async (_, act, expected) => {
  const { answers, log } = open('in_progress', 'available');
  await waitFor(() => expect(log(STATUS)).toHaveLength(1));
  act();
  await waitFor(() => expect(answers).toEqual(expected));
});
