import { useIsFocused } from '@react-navigation/native';
import { RemoteData, TechnicalError, useLoadOnFocus, useSelected } from '@zq/core';
import { useCallback, useEffect } from 'react';
import type { AccountsListAnswer, Prestation } from '@/accounts/prestation';
import { selectAccount, selectSyntheseParGroupeProduit } from '@/accounts/selectors';
import { useAccounts } from '@/accounts/useAccounts';
import { useStores } from '@/shared/store/access';

const NOT_LOADED = RemoteData.initial();
const WAITING = RemoteData.pending(new Promise(() => undefined));
const NOT_FOUND = RemoteData.failure(new TechnicalError());

type Loads = {
  load: (idTechnique: string) => unknown;
  retry: (idTechnique: string) => unknown;
};

/**
 * Returns `{ operations, retry, account }` for the account of a screen. The list loads while the screen has
 * the focus. The bank expects the account's `idTechnique`, but `id` can also be another id or that of a card.
 * So the list of accounts loads first.
 */
export const useAccountOperations = <Answer, Mapped>(
  id: string | undefined,
  held: RemoteData<Answer>,
  select: (answer: Answer) => Mapped,
  { load, retry }: Loads,
): { operations: RemoteData<Mapped>; retry: () => unknown; account: Prestation | undefined } => {
  const { operationsStore } = useStores();
  const isFocused = useIsFocused();

  const [accounts, reloadAccounts] = useAccounts(
    useCallback(
      (answer: AccountsListAnswer) => selectAccount(id)(selectSyntheseParGroupeProduit(answer)),
      [id],
    ),
  );
  const account = RemoteData.getValue(accounts);
  const idTechnique = account?.idTechnique;

  const isActive = !id || operationsStore.currentIdPrestationTechnique === idTechnique;
  useEffect(() => {
    if (isFocused && idTechnique && !isActive) {
      operationsStore.setActivePrestation(idTechnique);
    }
  }, [operationsStore, isFocused, idTechnique, isActive]);

  const current = isActive ? held : NOT_LOADED;
  const list = idTechnique || (!id && !RemoteData.isInitial(current)) ? current : withoutAccount(accounts);
  useLoadOnFocus(list, () => idTechnique && load(idTechnique));

  return {
    operations: useSelected(list, select),
    account,
    retry: () => (idTechnique ? retry(idTechnique) : reloadAccounts()),
  };
};

/** Returns the state of the list while the account is unknown: waiting for the accounts, or failed. */
const withoutAccount = (accounts: RemoteData<unknown>): RemoteData<never> => {
  if (RemoteData.isFailure(accounts)) {
    return accounts;
  }
  return RemoteData.isSuccess(accounts) ? NOT_FOUND : WAITING;
};
