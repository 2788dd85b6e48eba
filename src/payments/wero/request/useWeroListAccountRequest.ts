/*
 * Loads the accounts that can receive money, adds display entries to the answer and writes a lone
 * account to `weroRequestStore`. `RequestGate` and the account step both call the hook, so the
 * beneficiary can be set before the customer reaches the account step.
 */
import { useFocusEffect } from '@react-navigation/native';
import { RemoteData, useFocusDataStore, type ServerAnswer } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { useCallback } from 'react';
import { useStores } from '@/shared/store/access';
import { toRequestAccount, toRequestEntry, type RequestAccountEntry } from '../accountEntries';
import type { RequestAccount } from '../services/records';
import { useDeviceId } from '../useDeviceId';

type Answer = { listeComptes: RequestAccount[]; existeCompteEligible: boolean };
export type RequestAccounts = Answer & { accountList: RequestAccountEntry[] };

/**
 * `accountList` has the order and length of `listeComptes`, which stays available beside it.
 */
const withEntries = ({ donnees }: ServerAnswer<Answer>): RequestAccounts => ({
  ...donnees,
  accountList: donnees.listeComptes.map(toRequestEntry),
});

/**
 * Returns `[accounts, refresh]` for the accounts that can receive money. A single account is chosen at once.
 */
export const useWeroListAccountRequest = (): [RemoteData<RequestAccounts>, () => void] => {
  const { weroListAccountsRequestDataStore, weroRequestStore } = useStores();
  const id = useDeviceId();
  // The last argument is true only once the device id is known.
  const [accounts, refresh] = useFocusDataStore(
    weroListAccountsRequestDataStore,
    withEntries,
    { an200_deviceId: id ?? '', an200_appId: ZQDeviceInfo.APP_ID },
    id !== null,
  );

  useFocusEffect(
    useCallback(() => {
      // With no account or with two, the stored beneficiary stays as it is. `setBeneficiary` gets
      // no navigate function, unlike `setItems` in the account step.
      if (RemoteData.isSuccess(accounts) && accounts.value.accountList.length === 1) {
        weroRequestStore.setBeneficiary(toRequestAccount(accounts.value.accountList[0]));
      }
    }, [accounts, weroRequestStore]),
  );
  return [accounts, refresh];
};
