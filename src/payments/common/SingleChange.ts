import { action, makeObservable, observable } from 'mobx';

/**
 * For what the bank takes as a whole, also when its customer changes one field. A change that begins with the copy from
 * before another one undoes it, so there is one at a time: while it is on its way to the bank, every other step waits,
 * and then begins with what the bank has.
 */
export class SingleChange {
  /** The step that has sent it. */
  private sender: string | undefined = undefined;

  constructor() {
    makeObservable<this, 'sender' | 'setSender'>(this, { sender: observable, setSender: action });
  }

  isAwaitedAt(step: string): boolean {
    return this.sender !== undefined && this.sender !== step;
  }

  /** The work says when it sends the change: a signature that is left open keeps nobody waiting. */
  async run(step: string, work: (noteSent: () => void) => Promise<void>): Promise<void> {
    try {
      await work(() => this.setSender(step));
    } finally {
      if (this.sender === step) {
        this.setSender(undefined);
      }
    }
  }

  private setSender(sender: string | undefined): void {
    this.sender = sender;
  }
}
