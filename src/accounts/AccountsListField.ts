import { RemoteData, RemoteField, type Either } from '@zq/core';
import { computed, makeObservable } from 'mobx';
import type { AccountsListAnswer } from './prestation';

/** The accounts list: unlike other fields it keeps a failure on screen too while it loads anew. */
export class AccountsListField {
  private readonly field = new RemoteField<AccountsListAnswer>();
  private lastFailure: RemoteData<AccountsListAnswer> | null = null;

  constructor() {
    makeObservable(this, { data: computed });
  }

  get data(): RemoteData<AccountsListAnswer> {
    const { data } = this.field;
    return RemoteData.isPending(data) && this.lastFailure ? this.lastFailure : data;
  }

  /** Tells whether there is a list once this load, or a later one that took its place, has ended. */
  reload = async (start: () => Promise<Either<Error, AccountsListAnswer>>): Promise<boolean> => {
    if (RemoteData.isFailure(this.field.data)) {
      this.lastFailure = this.field.data;
    }
    await this.field.reload(start);
    while (RemoteData.isPending(this.field.data)) {
      await this.field.data.promise;
    }
    return RemoteData.isSuccess(this.field.data);
  };

  reset(): void {
    this.lastFailure = null;
    this.field.reset();
  }
}
