/*
 * Runs the hook with a real root store and a mocked service whose promises the test settles by
 * hand, so that an answer can arrive after the beneficiary has changed. `answers` holds one
 * function for each request, in the order of the calls.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Either } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { makeRootStore } from '@/app/store/RootStore';
import { StoresContext } from '@/shared/store/access';
import type { VupriAccount } from '../services/records';
import { checkReferenceVopReference, reachabilitiesVupriService } from '../services/services';
import { useCheckTransferIpReachability } from './useCheckTransferIpReachability';

jest.mock('../services/services');

/**
 * The id follows the BIC, so each BIC here makes a new pair of accounts. An account without a BIC
 * still has an id.
 */
const account = (codeBIC: string | null) => ({ id: codeBIC ?? 'WITHOUT BIC', codeBIC }) as VupriAccount;

test('takes the answer about the beneficiary who is still chosen, with or without a BIC', async () => {
  const answers: ((isReachable?: boolean) => void)[] = [];
  jest.mocked(reachabilitiesVupriService).mockImplementation(
    () =>
      new Promise((resolve) => {
        answers.push((atteignable) =>
          resolve(
            atteignable === undefined
              ? Either.left(new Error('Lost'))
              : Either.right({ donnees: { atteignable } } as never),
          ),
        );
      }),
  );
  jest.mocked(checkReferenceVopReference).mockResolvedValue(Either.left(new Error('Lost')));
  const root = makeRootStore();
  const choose = (bic: string | null) =>
    act(async () => root.vupriStore.editCompteBeneficiaire(account(bic)));
  // Without `isReachable` the request counts as failed.
  const answer = (index: number, isReachable?: boolean) => act(async () => answers[index]?.(isReachable));
  root.vupriStore.editCompteTransmitter(account('OWN'));

  const { result, rerender } = renderHook(() => useCheckTransferIpReachability(true), {
    wrapper: observer(({ children }) => <StoresContext value={root}>{children}</StoresContext>),
  });
  expect(result.current).toEqual([false, false]);
  await choose('FIRST');
  rerender({});
  await choose('SECOND');
  rerender({});
  // Answers the request about FIRST while SECOND is chosen. The hook ignores it and goes on
  // waiting.
  await answer(0, true);
  expect(result.current).toEqual([true, false]);
  // A failure for the present pair ends the waiting, with "not reachable" as the result.
  await answer(1);
  expect(result.current).toEqual([false, false]);
  await choose('THIRD');
  rerender({});
  await answer(2, true);
  expect(result.current).toEqual([false, true]);
  // The missing BIC must not stop the hook from asking: this choice sends the fourth request,
  // which has index 3.
  await choose(null);
  rerender({});
  await answer(3, true);
  expect(result.current).toEqual([false, true]);
});
