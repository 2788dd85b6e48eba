import { customSlugify } from '@zq/analytics';
import { Either, RemoteData, RemoteField, TechnicalError, isMissing } from '@zq/core';
import { when } from 'mobx';
import type { AccountsStore } from '@/accounts/AccountsStore';
import type { Prestation } from '@/accounts/prestation';
import type { ProductOperations } from './records';
import { decryptOutcome, fetchLifeInsuranceOperations } from './services';

/** Contract under the private bank's managed offer, with the address of its page. */
export type PelagioAccount = Prestation & { url: string };

/**
 * Store of the contracts under the managed offer. Only the history of a contract shows whether it belongs to
 * the offer.
 */
export class PelagioAccountsStore {
  private readonly accounts = new RemoteField<PelagioAccount[]>();
  private waiting: AbortController | undefined;

  constructor(private readonly accountsStore: AccountsStore) {}

  get pelagioAccounts(): RemoteData<PelagioAccount[]> {
    return this.accounts.data;
  }

  fetchPelagioAccounts = async (): Promise<void> => {
    this.waiting?.abort();
    const waiting = new AbortController();
    this.waiting = waiting;
    await this.accounts.reload(async () => {
      if (isMissing(this.accountsStore.remoteAccountsList)) {
        void this.accountsStore.fetchAccounts(true);
      }
      const { signal } = waiting;
      await when(() => RemoteData.isSuccess(this.accountsStore.remoteAccountsList), { signal }).catch(
        () => {},
      );
      if (signal.aborted) {
        return Either.left(new TechnicalError());
      }
      return findPelagioAccounts(
        this.accountsStore.allAccounts?.filter(({ assuranceVie }) => assuranceVie) ?? [],
      );
    });
  };

  /** Stops waiting for the list of accounts, because the next list can belong to another customer. */
  reset(): void {
    this.waiting?.abort();
    this.accounts.reset();
  }
}

/**
 * Returns the contracts that belong to the offer. Fails if one history fails, because the list would be
 * incomplete.
 */
const findPelagioAccounts = async (
  contracts: readonly Prestation[],
): Promise<Either<Error, PelagioAccount[]>> => {
  const histories = await Promise.all(
    contracts.map(({ idTechniquePourMobile }) =>
      decryptOutcome<ProductOperations>(fetchLifeInsuranceOperations(idTechniquePourMobile ?? '')),
    ),
  );
  const failure = histories.find(Either.isLeft);
  return (
    failure ??
    Either.right(
      contracts.flatMap((contract, index) => {
        const history = histories[index];
        const button = Either.isRight(history) ? history.right.bouton : undefined;
        return button && customSlugify(button.libelle).includes('pelagio')
          ? [{ ...contract, url: button.URL }]
          : [];
      }),
    )
  );
};
