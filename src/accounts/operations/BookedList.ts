import { Either, RemoteData, RemoteField, isConsumedError, wasHeldBack } from '@zq/core';
import type { OperationCouranteDTO, OperationsCourantesAnswer } from './records';
import { fetchOperations } from './services';

/** One account's booked operations: the list, which grows by older batches, or what a search has found in it. */
export class BookedList {
  /** Accounts whose last batch brought nothing new: the bank has no older operation. */
  readonly refreshDisabled = new Map<string, boolean>();

  private readonly answer = new RemoteField<OperationsCourantesAnswer>();
  /** The account whose list is held, or under way. */
  private account: string | undefined;
  /** What was searched for; empty: the list is whole. */
  private label = '';
  /** A batch got lost on its way. The bank has moved on, and would never list it again. */
  private gap: object | undefined;

  get data(): RemoteData<OperationsCourantesAnswer> {
    return this.answer.data;
  }

  /** The next batch is under way. */
  get isExtending(): boolean {
    return this.answer.isExtending;
  }

  get isAskedFor(): boolean {
    return this.account !== undefined;
  }

  async load(account: string, label = ''): Promise<void> {
    this.account = account;
    this.label = label;
    this.gap = undefined;
    await this.answer.load(() => fetchOperations(account, false, true, label));
  }

  /**
   * Adds the next batch, until one comes empty. What a search has found is never added to. A batch that ends with a listed
   * operation brings no older one: the bank has lost the place, so the list is read again.
   */
  async extend(): Promise<void> {
    const { account, gap } = this;
    if (!account || this.refreshDisabled.get(account) || this.label) {
      return;
    }
    if (gap) {
      await this.closeGap(account, gap);
      return;
    }
    let isPlaceLost = false;
    const outcome = await this.answer.extend(
      () => fetchOperations(account, true, true),
      (held, batch) => {
        isPlaceLost = recordsOf(batch).at(-1) !== unlistedIn(batch, held).at(-1);
        return isPlaceLost ? held : this.refreshOperationsList(account, batch, held);
      },
    );
    if (isPlaceLost) {
      await this.readAnew();
    } else if (outcome && Either.isLeft(outcome) && gotLost(outcome.left) && account === this.account) {
      this.gap = {};
    }
  }

  /** Takes over the bank's list once it is there. Until then the held one stays. */
  async readAnew(): Promise<void> {
    const { account, label } = this;
    if (account && label) {
      await this.answer.extend(
        () => fetchOperations(account, false, true, label),
        (_, list) => list,
      );
    } else if (account) {
      this.gap ??= {};
      await this.closeGap(account, this.gap);
    }
  }

  /** Changes the records where they are, then publishes the same answer anew: the list may hold thousands. */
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
    this.gap = undefined;
  }

  /** Reads the list anew, beyond the place that the customer has reached. */
  private async closeGap(account: string, gap: object): Promise<void> {
    const reached = RemoteData.isSuccess(this.data) ? recordsOf(this.data.value).length : 0;
    const readAnew = async () => {
      let list = await fetchOperations(account, false, true);
      while (
        this.gap === gap &&
        Either.isRight(list) &&
        recordsOf(list.right).length <= reached &&
        !this.refreshDisabled.get(account)
      ) {
        const batch = await fetchOperations(account, true, true);
        list = Either.isRight(batch)
          ? Either.right(this.refreshOperationsList(account, batch.right, list.right))
          : batch;
      }
      return list;
    };
    await this.answer.extend(readAnew, (_, list) => {
      this.gap = undefined;
      return list;
    });
  }

  private refreshOperationsList(
    account: string,
    batch: OperationsCourantesAnswer,
    held: OperationsCourantesAnswer,
  ): OperationsCourantesAnswer {
    const older = unlistedIn(batch, held);
    this.refreshDisabled.set(account, older.length === 0);
    return {
      ...held,
      donnees: { ...held.donnees, operations: { operations: [...recordsOf(held), ...older] } },
    };
  }
}

/** Operations of a batch that the held list lacks. */
const unlistedIn = (batch: OperationsCourantesAnswer, held: OperationsCourantesAnswer) => {
  const listed = new Set(recordsOf(held).map(nameOf));
  return recordsOf(batch).filter((operation) => !listed.has(nameOf(operation)));
};

/** Tells operations apart, even if the bank gives several the same id. */
const nameOf = ({ idOpe, dateOpe, libOpe, mnt }: OperationCouranteDTO): string =>
  [idOpe, dateOpe, libOpe, mnt].join();

/** A refusal moves nothing on, nor does a request that waited for a sign-in in vain. */
const gotLost = (error: Error): boolean =>
  !wasHeldBack(error) && (isConsumedError(error) || error.cause !== undefined);

const recordsOf = (answer: OperationsCourantesAnswer): OperationCouranteDTO[] =>
  answer.donnees.operations?.operations ?? [];
