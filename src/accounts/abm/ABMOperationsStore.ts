import { action, makeObservable, observable, runInAction } from 'mobx';
import type { AccountsStore } from '@/accounts/AccountsStore';
import { ProductOperationsStore } from './ProductOperationsStore';
import type { ProductOperations } from './records';
import { fetchABMCharacteristics, fetchABMOperations } from './services';

/** The products that the bank keeps on its older back end. */
export class ABMOperationsStore extends ProductOperationsStore {
  /** The list is that of the operations to come. */
  isOperationFuture: boolean | undefined = undefined;

  constructor(private readonly accountsStore: AccountsStore) {
    super();
    makeObservable(this, { isOperationFuture: observable, setIsOperationFuture: action });
  }

  /** The other list of the same product begins with nothing too. */
  setIsOperationFuture = (isFuture: boolean): void => {
    if (isFuture !== this.isOperationFuture) {
      const active = this.currentIdPrestationTechnique;
      this.reset();
      this.currentIdPrestationTechnique = active;
      this.isOperationFuture = isFuture;
    }
  };

  override reset(): void {
    runInAction(() => {
      super.reset();
      this.isOperationFuture = undefined;
    });
  }

  protected requestPage(id: string, loaded: number) {
    const account = this.accountsStore.allAccounts?.find(
      ({ idTechniquePourMobile }) => idTechniquePourMobile === id,
    );
    return account && fetchABMOperations(id, account.produit, loaded, this.isOperationFuture);
  }

  /** The bank gives the first operations to come, and no others. */
  protected override hasFurtherPages(): boolean {
    return !this.isOperationFuture;
  }

  protected requestCharacteristics({ caractUrlWP }: ProductOperations) {
    return caractUrlWP ? fetchABMCharacteristics(caractUrlWP) : undefined;
  }
}
