import { handleRemoteFailure } from '@zq/components';
import { RemoteData, RemoteField } from '@zq/core';
import { action, computed, makeObservable, reaction, type IComputedValue } from 'mobx';
import { PrestationType, type AccountsListAnswer, type Prestation, type SyntheseProduit } from './prestation';
import { buildSynthese, genericLoan, selectSyntheseParGroupeProduit } from './selectors';
import { fetchAccounts, fetchRibAccount, type RibAnswer } from './services';

/** The families of the flat list, in its order. */
const FAMILLES = ['COMPTE_A_VUE', 'PRET', 'COMPTE_EPARGNE', 'EPARGNE_FINANCIERE', 'EPARGNE_A_TERME'] as const;

/** The customer's accounts, for the whole application. */
export class AccountsStore {
  private readonly withAmounts = new RemoteField<AccountsListAnswer>();
  private readonly withoutAmounts = new RemoteField<AccountsListAnswer>();
  private readonly rib = new RemoteField<RibAnswer>();

  /** A family's prestations, the customer's other loans summed up in one entry for each kind. */
  readonly syntheseProduit = forEachFamille((famille) =>
    buildSynthese(this.syntheseParGroupeProduit, famille, genericLoan),
  );

  /** Nothing rather than an empty list for a family in which the customer has no account. */
  readonly accounts = forEachFamille((famille): Prestation[] | undefined => {
    const accounts = this.syntheseProduit(famille).prestations.filter(
      ({ typePrestation }) => typePrestation === famille,
    );
    return accounts.length > 0 ? accounts : undefined;
  });

  readonly soldeGroupe = forEachFamille((famille) => this.syntheseProduit(famille).soldesParGroupeProduit);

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

  /** Loads the list anew; tells whether there is one afterwards. */
  fetchAccounts = async (avecMontant: boolean): Promise<boolean> => {
    const list = avecMontant ? this.withAmounts : this.withoutAmounts;
    await list.reload(() => fetchAccounts(avecMontant));
    return RemoteData.isSuccess(list.data);
  };

  fetchRibAccount = (idTechnique: string) => this.rib.load(() => fetchRibAccount(idTechnique));

  reset = (): void => {
    this.withAmounts.reset();
    this.withoutAmounts.reset();
    this.rib.reset();
  };
}

/** A value worked out for each family, and kept while someone observes it. */
const forEachFamille = <A>(compute: (famille: PrestationType) => A) => {
  const values = Object.fromEntries(
    Object.values(PrestationType).map((famille) => [famille, computed(() => compute(famille))]),
  ) as Record<PrestationType, IComputedValue<A>>;
  return (famille: PrestationType): A => values[famille].get();
};
