import { action, makeObservable, observable, runInAction } from 'mobx';
import type { AccountsStore } from '@/accounts/AccountsStore';
import { ProductOperationsStore } from './ProductOperationsStore';
import type { ProductOperations } from './records';
import { fetchABMCharacteristics, fetchABMOperations } from './services';

/** Store for the products of the bank's older back end. It holds the operations of one product at a time. */
export class ABMOperationsStore extends ProductOperationsStore {
  /** True for future operations, false for booked ones, undefined until a screen has chosen. */
  isOperationFuture: boolean | undefined = undefined;

  constructor(private readonly accountsStore: AccountsStore) {
    super();
    makeObservable(this, { isOperationFuture: observable, setIsOperationFuture: action });
  }

  /** Chooses between booked and future operations. A change empties the list. */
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

  /** False for future operations, because the bank only sends the first page of them. */
  protected override hasFurtherPages(): boolean {
    return !this.isOperationFuture;
  }

  protected requestCharacteristics({ caractUrlWP }: ProductOperations) {
    return caractUrlWP ? fetchABMCharacteristics(caractUrlWP) : undefined;
  }
}
