import { Either, RemoteData, RemoteField, TechnicalError } from '@zq/core';
import { action, makeObservable, observable, runInAction } from 'mobx';
import type { ProductOperations } from './records';
import { decryptAnswer, decryptOutcome, type EncryptedOutcome } from './services';

/**
 * Base of the stores for older products. It holds the operations of one product, page by page, and its
 * characteristics. All these answers are encrypted.
 */
export abstract class ProductOperationsStore {
  currentIdPrestationTechnique: string | undefined = undefined;

  private readonly operations = new RemoteField<ProductOperations>();
  private readonly characteristics = new RemoteField<unknown>();
  /** True once a page was empty, even if the bank announced more operations. */
  private isAtEnd = false;

  constructor() {
    makeObservable(this, {
      currentIdPrestationTechnique: observable,
      setActivePrestation: action,
    });
  }

  get decryptedOperations(): RemoteData<ProductOperations> {
    return this.operations.data;
  }

  get decryptedCharacteristics(): RemoteData<unknown> {
    return this.characteristics.data;
  }

  get isOperationsRefreshing(): boolean {
    return this.operations.isExtending;
  }

  /**
   * Requests the operations after the first `loaded` ones. Returns undefined if the customer doesn't have the
   * product.
   */
  protected abstract requestPage(id: string, loaded: number): EncryptedOutcome | undefined;
  /** Returns undefined if the operations don't contain the address of the characteristics. */
  protected abstract requestCharacteristics(operations: ProductOperations): EncryptedOutcome | undefined;

  protected hasFurtherPages(): boolean {
    return true;
  }

  /** Chooses the product. A change empties the store. */
  setActivePrestation = (id: string | undefined): void => {
    if (id !== this.currentIdPrestationTechnique) {
      this.reset();
      this.currentIdPrestationTechnique = id;
    }
  };

  fetchOperationsDetail = async (id: string): Promise<void> => {
    const page = this.requestPage(id, 0);
    if (page) {
      this.isAtEnd = false;
      await this.operations.load(() => decryptOutcome<ProductOperations>(page));
    }
  };

  updateListOperations = async (id: string): Promise<void> => {
    const held = RemoteData.getValue(this.operations.data);
    if (!held || !this.hasFurtherPages() || this.isAtEnd) {
      return;
    }
    const { elements, total } = blockOf(held);
    if (elements.length >= total) {
      return;
    }
    await this.operations.extend(
      async (isWanted) => {
        const answer = await (this.requestPage(id, elements.length) ?? NOTHING);
        if (Either.isLeft(answer)) {
          return answer;
        }
        const page = await decryptAnswer<ProductOperations>(answer.right);
        if (Either.isLeft(page) && isWanted()) {
          // The list shows the failure of an unreadable page. After one that didn't come, it stays as it is.
          await this.operations.reload(async () => page);
        }
        return page;
      },
      (current, page) => {
        this.isAtEnd = blockOf(page).elements.length === 0;
        return append(current, page);
      },
    );
  };

  fetchCharacteristics = async (): Promise<void> => {
    const { data } = this.operations;
    if (RemoteData.isSuccess(data)) {
      await this.loadCharacteristics(() => this.requestCharacteristics(data.value));
    }
  };

  reset(): void {
    runInAction(() => {
      this.operations.reset();
      this.characteristics.reset();
      this.currentIdPrestationTechnique = undefined;
    });
  }

  protected loadCharacteristics(request: () => EncryptedOutcome | undefined) {
    return this.characteristics.load(() => decryptOutcome(request() ?? NOTHING));
  }
}

const NOTHING: EncryptedOutcome = Promise.resolve(Either.left(new TechnicalError()));

/** Returns the operations and their total. Without a total from the bank, the list ends at an empty page. */
const blockOf = ({ blocOperations }: ProductOperations) => ({
  elements: blocOperations?.elements ?? [],
  total: blocOperations?.nbTotalOcc ?? Infinity,
});

/** Adds a page to the list. All fields outside the list keep the values of the first page. */
const append = (current: ProductOperations, page: ProductOperations): ProductOperations => {
  const { elements, total } = blockOf(current);
  const { elements: older, total: newTotal } = blockOf(page);
  // Operations that were booked since the first page push the others down. The new page then begins with
  // operations that the list already has.
  const booked = newTotal > total && newTotal < Infinity ? newTotal - total : 0;
  const isRepeated =
    booked > 0 && JSON.stringify(older.slice(0, booked)) === JSON.stringify(elements.slice(-booked));
  return {
    ...current,
    blocOperations: {
      elements: [...elements, ...(isRepeated ? older.slice(booked) : older)],
      nbTotalOcc: current.blocOperations?.nbTotalOcc,
      numBloc: page.blocOperations?.numBloc,
    },
  };
};
