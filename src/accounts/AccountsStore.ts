import { handleRemoteFailure } from '@zq/components';
import { Either, RemoteData, RemoteField, computedFor, createSessionCheck } from '@zq/core';
import { action, computed, makeObservable, reaction } from 'mobx';
import type { AccountsListAnswer, Prestation, PrestationType, SyntheseProduit } from './prestation';
import { buildSynthese, genericLoan, selectAccount, selectSyntheseParGroupeProduit } from './selectors';
import { fetchAccounts, fetchRibAccount, refetchAccounts, type RibAnswer } from './services';

/** Families of accounts in `allAccounts`, in the order of that list. */
const FAMILLES = ['COMPTE_A_VUE', 'PRET', 'COMPTE_EPARGNE', 'EPARGNE_FINANCIERE', 'EPARGNE_A_TERME'] as const;

/** The customer's accounts, for the whole application. */
export class AccountsStore {
  private readonly withAmounts = new RemoteField<AccountsListAnswer>();
  private readonly withoutAmounts = new RemoteField<AccountsListAnswer>();
  private readonly rib = new RemoteField<RibAnswer>();
  /**
   * Accounts whose balance the bank calculates differently above their operations than in the list.
   * `noteBalance` doesn't compare these balances any more.
   */
  private readonly countedDifferently = new Set<string>();

  /**
   * Returns the accounts of a family. Loans without a detail page are replaced by one entry for each kind.
   */
  readonly syntheseProduit = computedFor((famille: PrestationType) =>
    buildSynthese(this.syntheseParGroupeProduit, famille, genericLoan),
  );

  /** Returns the accounts of a family, or undefined if the customer has none. */
  readonly accounts = computedFor((famille: PrestationType): Prestation[] | undefined => {
    const accounts = this.syntheseProduit(famille).prestations.filter(
      ({ typePrestation }) => typePrestation === famille,
    );
    return accounts.length > 0 ? accounts : undefined;
  });

  readonly soldeGroupe = computedFor(
    (famille: PrestationType) => this.syntheseProduit(famille).soldesParGroupeProduit,
  );

  constructor() {
    makeObservable(this, {
      syntheseParGroupeProduit: computed,
      allAccounts: computed,
      reset: action,
    });
    reaction(() => this.remoteAccountsList, handleRemoteFailure);
    reaction(() => this.remoteAccountsListWithoutAmount, handleRemoteFailure);
    reaction(() => this.ribPrestations, handleRemoteFailure);
  }

  get remoteAccountsList(): RemoteData<AccountsListAnswer> {
    return this.withAmounts.data;
  }

  get remoteAccountsListWithoutAmount(): RemoteData<AccountsListAnswer> {
    return this.withoutAmounts.data;
  }

  get ribPrestations(): RemoteData<RibAnswer> {
    return this.rib.data;
  }

  get hasAccounts(): boolean {
    return !!this.syntheseParGroupeProduit?.length;
  }

  get recieveDataButHasntAccount(): boolean {
    return this.syntheseParGroupeProduit?.length === 0;
  }

  get syntheseParGroupeProduit(): SyntheseProduit[] | null {
    const list = [this.remoteAccountsList, this.remoteAccountsListWithoutAmount].find(RemoteData.isSuccess);
    return list ? selectSyntheseParGroupeProduit(list.value) : null;
  }

  get allAccounts(): Prestation[] | null {
    const accounts = FAMILLES.flatMap((famille) => this.accounts(famille) ?? []);
    return accounts.length > 0 ? accounts : null;
  }

  /**
   * Loads the list, and keeps the old one on screen meanwhile. Returns true if there is a list afterwards.
   */
  fetchAccounts = async (avecMontant: boolean): Promise<boolean> => {
    const list = avecMontant ? this.withAmounts : this.withoutAmounts;
    await list.reload(() => fetchAccounts(avecMontant));
    return RemoteData.isSuccess(list.data);
  };

  /**
   * Requests the list while the bank is still checking whether the customer may see it. `decision` resolves
   * to the result of that check.
   */
  fetchAccountsAhead = (decision: Promise<boolean>): void =>
    this.withAmounts.loadAhead(decision, (options) => fetchAccounts(true, options));

  /**
   * Waits for the list of accounts, and requests it if it is missing. Requests it again if it is cleared
   * meanwhile, because the bank has just answered an order.
   */
  untilAccounts = async (): Promise<void> => {
    const isCustomerThere = createSessionCheck();
    const list = this.remoteAccountsList;
    if (RemoteData.isPending(list)) {
      await list.promise;
    } else if (!this.hasAccounts) {
      await this.fetchAccounts(true);
    }
    if (!this.hasAccounts && !RemoteData.isSettled(this.remoteAccountsList) && isCustomerThere()) {
      await this.untilAccounts();
    }
  };

  /**
   * Compares the balance above an account's operations with the one in the list. If they differ, money has
   * moved, and the home page would still show the old balance. So the list is read again. Returns true if the
   * new list has the same balance as the operations.
   */
  noteBalance = async (idTechnique: string, balance: number): Promise<boolean> => {
    const isAnother = () => {
      const told = selectAccount(idTechnique)(this.syntheseParGroupeProduit)?.soldes?.soldeTotal;
      return told != null && told !== balance;
    };
    if (this.countedDifferently.has(idTechnique) || !isAnother()) {
      return false;
    }
    const outcome = await this.withAmounts.extend(refetchAccounts, (_, list) => list);
    if (!outcome || Either.isLeft(outcome)) {
      return false;
    }
    if (isAnother()) {
      this.countedDifferently.add(idTechnique);
      return false;
    }
    return true;
  };

  fetchRibAccount = (idTechnique: string) => this.rib.load(() => fetchRibAccount(idTechnique));

  forgetRib = (): void => this.rib.reset();

  reset = (): void => {
    this.withAmounts.reset();
    this.withoutAmounts.reset();
    this.rib.reset();
    this.countedDifferently.clear();
  };
}
