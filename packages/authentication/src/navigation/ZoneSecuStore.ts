import { Check } from './Check';

/** Everything that the bank has stopped for a check. A hidden page runs without the customer. */
export class ZoneSecuStore {
  readonly visible = new Check();
  readonly hidden = new Check();

  /** Gives up both checks, for example at a sign-out. Nothing may be sent again for the next customer. */
  reset = (): void => {
    this.visible.reset();
    this.hidden.reset();
  };
}
