import { Either, RemoteData, RemoteField, TechnicalError } from '@zq/core';
import { action, makeObservable, observable, runInAction } from 'mobx';
import type { ProductOperations } from './records';
import { decryptAnswer, decryptOutcome, type EncryptedOutcome } from './services';

/** The operations of one product at a time, page by page, and what the bank tells of it. All of it comes encrypted. */
export abstract class ProductOperationsStore {
  currentIdPrestationTechnique: string | undefined = undefined;

  private readonly operations = new RemoteField<ProductOperations>();
  private readonly characteristics = new RemoteField<unknown>();
  /** The last page came empty, whatever the bank says of their number. */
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

  /** Gives nothing for a product that the customer does not have. */
  protected abstract requestPage(id: string, loaded: number): EncryptedOutcome | undefined;
  /** Nothing where the operations do not tell their address. */
  protected abstract requestCharacteristics(operations: ProductOperations): EncryptedOutcome | undefined;

  protected hasFurtherPages(): boolean {
    return true;
  }

  /** Another product begins with nothing. */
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
    const held = RemoteData.isSuccess(this.operations.data) ? this.operations.data.value : undefined;
    if (!held || !this.hasFurtherPages() || this.isAtEnd) {
      return;
    }
    const { elements, total } = blockOf(held);
    if (elements.length >= total) {
      return;
    }
    let unreadable: Either<Error, ProductOperations> | undefined;
    await this.operations.extend(
      async () => {
        const answer = await (this.requestPage(id, elements.length) ?? NOTHING);
        // Whether it can be read matters only while the list is still wanted.
        return Either.isRight(answer)
          ? Either.right(await decryptAnswer<ProductOperations>(answer.right))
          : answer;
      },
      (current, page) => {
        if (Either.isLeft(page)) {
          unreadable = page;
          return current;
        }
        this.isAtEnd = blockOf(page.right).elements.length === 0;
        return append(current, page.right);
      },
    );
    if (unreadable) {
      const failure = unreadable;
      await this.operations.reload(async () => failure);
    }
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

/** The end of a list whose length the bank does not tell is an empty page. */
const blockOf = ({ blocOperations }: ProductOperations) => ({
  elements: blocOperations?.elements ?? [],
  total: blocOperations?.nbTotalOcc ?? Infinity,
});

/** All but the list itself stays as the first page told it. */
const append = (current: ProductOperations, page: ProductOperations): ProductOperations => {
  const { elements, total } = blockOf(current);
  const { elements: older, total: newTotal } = blockOf(page);
  // What was booked since the first page has pushed as many operations that are held already over to this one.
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
