import { action, makeObservable, observable } from 'mobx';

/**
 * Work that is done once: until it has ended, another press starts nothing. It outlives its screen, for a customer may
 * leave a slow bank's recap and open it again.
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
