import { action, makeObservable, observable } from 'mobx';

/**
 * For what the bank takes as a whole, also when its customer changes one field. A change that begins with the copy from
 * before another one undoes it, so there is one at a time: while it is on its way to the bank, every other step waits,
 * and then begins with what the bank has.
 */
export class SingleChange {
  private isUnderWay = false;
  /** The step that has sent it, for as long as that is open: a browser can open the same one again, with old values. */
  private sender: string | undefined = undefined;

  constructor() {
    makeObservable<this, 'isUnderWay' | 'sender' | 'note'>(this, {
      isUnderWay: observable,
      sender: observable,
      note: action,
    });
  }

  isAwaitedAt(step: string): boolean {
    return this.isUnderWay && this.sender !== step;
  }

  /** The work says when it sends the change: a signature that is left open keeps nobody waiting. */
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
