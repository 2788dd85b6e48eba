import { action, makeObservable, observable } from 'mobx';

/**
 * Runs one piece of work at a time. Another press does nothing until the work has ended. This belongs to the
 * store, because a customer can leave a slow recap and open it again.
 */
export class SingleRun {
  isRunning = false;

  constructor() {
    makeObservable<this, 'setRunning'>(this, { isRunning: observable, setRunning: action });
  }

  run = async (work: () => Promise<void>): Promise<void> => {
    if (this.isRunning) {
      return;
    }
    this.setRunning(true);
    try {
      await work();
    } finally {
      this.setRunning(false);
    }
  };

  private setRunning(isRunning: boolean): void {
    this.isRunning = isRunning;
  }
}
