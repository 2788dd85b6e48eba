import { action, makeObservable, observable } from 'mobx';

/**
 * Lets only one change at a time go to the bank. The bank takes a record as a whole, even if the customer has
 * changed one field, so a change that starts from an old copy undoes the one before. While a change is on its
 * way, every other step waits. It then starts from what the bank has.
 */
export class ChangeLock {
  private isUnderWay = false;
  /**
   * Key of the step that has sent the change. Undefined once the step has closed, because a browser can open
   * the same step again with its old values.
   */
  private sender: string | undefined = undefined;

  constructor() {
    makeObservable<this, 'isUnderWay' | 'sender' | 'note'>(this, {
      isUnderWay: observable,
      sender: observable,
      note: action,
    });
  }

  /** True if this step must wait for a change that another step has sent. */
  isAwaitedAt(step: string): boolean {
    return this.isUnderWay && this.sender !== step;
  }

  /**
   * Runs the work of a change. It calls `noteSent` when it sends the change, so that no step waits for a
   * signature that the customer leaves open.
   */
  async run(step: string, work: (noteSent: () => void) => Promise<void>): Promise<void> {
    let isSent = false;
    try {
      await work(() => {
        isSent = true;
        this.note(true, step);
      });
    } finally {
      if (isSent) {
        this.note(false);
      }
    }
  }

  noteClosed(step: string): void {
    if (this.sender === step) {
      this.note(this.isUnderWay);
    }
  }

  private note(isUnderWay: boolean, sender?: string): void {
    this.isUnderWay = isUnderWay;
    this.sender = sender;
  }
}
