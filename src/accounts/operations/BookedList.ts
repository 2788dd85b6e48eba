import { Either, RemoteData, RemoteField, isConsumedError, isSignInMissing } from '@zq/core';
import type { OperationCouranteDTO, OperationsCourantesAnswer } from './records';
import { fetchOperations } from './services';

/**
 * Booked operations of one account, or the result of a search in them. Older operations are added in batches.
 */
export class BookedList {
  private readonly answer = new RemoteField<OperationsCourantesAnswer>();
  /** Account whose list is loaded or loading. */
  private account: string | undefined;
  /** Label that was searched for. Empty for the whole list. */
  private label = '';
  /**
   * True if the list must be read from the start. After a lost batch, for example, the bank would continue
   * with the next one.
   */
  private hasGap = false;
  /** True if the last batch brought nothing new, because the bank has no older operations. */
  private isComplete = false;

  get data(): RemoteData<OperationsCourantesAnswer> {
    return this.answer.data;
  }

  /** True while the next batch loads. */
  get isExtending(): boolean {
    return this.answer.isExtending;
  }

  get isAskedFor(): boolean {
    return this.account !== undefined;
  }

  async load(account: string, label = ''): Promise<void> {
    this.account = account;
    this.label = label;
    this.hasGap = false;
    this.isComplete = false;
    await this.answer.load(() => fetchStart(account, label));
  }

  /**
   * Adds the next batch, until one brings nothing new. The result of a search never grows. The bank remembers
   * how far it has sent the list. If a batch ends with an operation that is already in the list, the bank has
   * lost its place, so the list is read from the start.
   */
  async extend(): Promise<void> {
    const { account } = this;
    if (!account || this.label) {
      return;
    }
    if (this.hasGap) {
      await this.closeGap(account);
      return;
    }
    if (this.isComplete) {
      return;
    }
    const outcome = await this.answer.extend(
      () => fetchNextBatch(account),
      (held, batch) => {
        if (endsInList(batch, held)) {
          this.hasGap = true;
          return held;
        }
        return this.take(append(held, batch));
      },
    );
    if (account !== this.account) {
      return;
    }
    if (outcome && Either.isLeft(outcome) && gotLost(outcome.left)) {
      this.hasGap = true;
    } else if (this.hasGap) {
      await this.closeGap(account);
    }
  }

  /** Reads the list again and replaces the current one when the answer arrives. */
  async readAnew(): Promise<void> {
    const { account, label } = this;
    if (account && label) {
      await this.answer.extend(
        () => fetchStart(account, label),
        (_, list) => list,
      );
    } else if (account) {
      this.hasGap = true;
      await this.closeGap(account);
    }
  }

  /**
   * Changes the records in place and publishes the same answer again, because copying thousands of records
   * would be slow.
   */
  change(change: (records: OperationCouranteDTO[]) => void): void {
    this.answer.update((answer) => {
      change(recordsOf(answer));
      return answer;
    });
  }

  reset(): void {
    this.answer.reset();
    this.account = undefined;
    this.label = '';
    this.hasGap = false;
    this.isComplete = false;
  }

  private async closeGap(account: string): Promise<void> {
    const reached = RemoteData.isSuccess(this.data) ? recordsOf(this.data.value).length : 0;
    await this.answer.extend(
      (isWanted) => readBeyond(reached, account, isWanted),
      (_, read) => {
        this.hasGap = false;
        return this.take(read);
      },
    );
  }

  private take({ list, isComplete }: Read): OperationsCourantesAnswer {
    this.isComplete = isComplete;
    return list;
  }
}

/** Part of a list that has been read so far. `isComplete` is true once a batch has brought nothing new. */
type Read = { list: OperationsCourantesAnswer; isComplete: boolean };

const fetchStart = (account: string, label?: string) => fetchOperations(account, false, true, label);
const fetchNextBatch = (account: string) => fetchOperations(account, true, true);

/** Reads the list from the start until it has more than `reached` operations, or all of them. */
const readBeyond = async (reached: number, account: string, isWanted: () => boolean) => {
  let read = Either.map(await fetchStart(account), (list): Read => ({ list, isComplete: false }));
  while (isWanted() && Either.isRight(read)) {
    const { list, isComplete } = read.right;
    if (isComplete || recordsOf(list).length > reached) {
      break;
    }
    read = Either.map(await fetchNextBatch(account), (batch) => append(list, batch));
  }
  return read;
};

/** Adds the operations of a batch that the list doesn't contain yet. */
const append = (held: OperationsCourantesAnswer, batch: OperationsCourantesAnswer): Read => {
  const older = unlistedIn(batch, held);
  return {
    list: {
      ...held,
      donnees: { ...held.donnees, operations: { operations: [...recordsOf(held), ...older] } },
    },
    isComplete: older.length === 0,
  };
};

/** Returns the operations of a batch that the list doesn't contain yet. */
const unlistedIn = (batch: OperationsCourantesAnswer, held: OperationsCourantesAnswer) => {
  const listed = new Set(recordsOf(held).map(nameOf));
  return recordsOf(batch).filter((operation) => !listed.has(nameOf(operation)));
};

/** True if a batch ends with an operation that the list already contains. */
const endsInList = (batch: OperationsCourantesAnswer, held: OperationsCourantesAnswer): boolean =>
  recordsOf(batch).at(-1) !== unlistedIn(batch, held).at(-1);

/** Returns a text that identifies an operation, even if the bank gives several the same id. */
const nameOf = ({ idOpe, dateOpe, libOpe, mnt }: OperationCouranteDTO): string =>
  [idOpe, dateOpe, libOpe, mnt].join();

/**
 * True if a batch may have got lost on its way. After a refusal, or if the customer gave up a sign-in, the
 * bank hasn't sent any.
 */
const gotLost = (error: Error): boolean =>
  !isSignInMissing(error) && (isConsumedError(error) || error.cause !== undefined);

const recordsOf = (answer: OperationsCourantesAnswer): OperationCouranteDTO[] =>
  answer.donnees.operations?.operations ?? [];
