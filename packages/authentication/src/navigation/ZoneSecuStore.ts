import { SecurityZone } from './SecurityZone';

/** Everything that the bank has stopped in a security zone. A hidden page runs without the customer. */
export class ZoneSecuStore {
  readonly visible = new SecurityZone();
  readonly hidden = new SecurityZone();

  /** Ends both zones, for example at a sign-out, so that none of their requests is sent for the next customer. */
  reset = (): void => {
    this.visible.reset();
    this.hidden.reset();
  };
}
