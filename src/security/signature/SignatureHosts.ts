import { actionBound, makeObservable, observableRef } from 'mobx';
import { Errand, GivenUpError } from './Errand';

/** A screen that can show the panels of a signature. */
export type SignatureHost = object;

/**
 * Many screens can show the panels, also one above another: they are drawn on the one that asked last. What it waits
 * for is given up together with it.
 */
export class SignatureHosts {
  asking: SignatureHost | undefined = undefined;
  private focused: SignatureHost[] = [];
  private readonly errands = new Set<Errand>();

  constructor(private readonly clearPanels: () => void) {
    makeObservable(this, { asking: observableRef, ask: actionBound });
  }

  /** The one that the customer has before them. */
  get current(): SignatureHost | undefined {
    return this.focused.at(-1);
  }

  focus(host: SignatureHost): void {
    this.focused = [...this.focused, host];
  }

  blur(host: SignatureHost): void {
    this.focused = this.focused.filter((other) => other !== host);
  }

  forget(host: SignatureHost): void {
    if (this.asking === host) {
      this.ask(undefined);
    }
  }

  ask(host: SignatureHost | undefined): void {
    if (this.asking !== host) {
      this.giveUp();
      this.clearPanels();
      this.asking = host;
    }
  }

  giveUp(): void {
    this.errands.forEach((errand) => errand.giveUp());
  }

  /** Does something for the screen that the customer has before them; gives nothing once it is given up. */
  async run<Outcome>(work: (errand: Errand) => Promise<Outcome>): Promise<Outcome | undefined> {
    this.ask(this.current);
    const errand = new Errand();
    this.errands.add(errand);
    try {
      return await errand.wait(work(errand));
    } catch (error) {
      if (error instanceof GivenUpError) {
        return undefined;
      }
      throw error;
    } finally {
      this.errands.delete(errand);
    }
  }
}
