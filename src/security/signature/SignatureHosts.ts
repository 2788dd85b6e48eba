import { actionBound, makeObservable, observable } from 'mobx';
import { stepInFront } from '@/shared/presence/useIsAtStep';
import { Errand } from './Errand';

/** What can show the panels of a signature at a step; a page outside the navigation has none. */
export type SignatureHost = { readonly step: string | undefined };

/**
 * Many screens can show the panels, also one above another. They are drawn at the step from which the customer has asked
 * last, and what it waits for is given up together with it.
 */
export class SignatureHosts {
  /** Nothing when the step in front can't show them, as for a page whose tab was left: the next one that can does. */
  asking: string | undefined = undefined;
  private readonly hosts = new Set<SignatureHost>();
  private readonly errands = new Set<Errand>();

  constructor(private readonly clearPanels: () => void) {
    makeObservable<this, 'ask'>(this, { asking: observable, ask: actionBound });
  }

  add(host: SignatureHost): void {
    this.hosts.add(host);
  }

  remove(host: SignatureHost): void {
    this.hosts.delete(host);
    if (this.asking === host.step && !this.canShow(host.step)) {
      this.ask(undefined);
    }
  }

  giveUp(): void {
    this.errands.forEach((errand) => errand.giveUp());
  }

  /** Does something for the step that the customer is at; gives nothing once it is given up. */
  async run<Outcome>(
    work: (errand: Errand) => Promise<Outcome>,
    isAtStep?: () => boolean,
  ): Promise<Outcome | undefined> {
    const step = stepInFront();
    const asking = this.canShow(step) ? step : undefined;
    if (this.asking !== asking) {
      this.ask(asking);
    }
    const errand = new Errand(isAtStep);
    this.errands.add(errand);
    try {
      return await errand.run(work);
    } finally {
      this.errands.delete(errand);
    }
  }

  private canShow(step: string | undefined): boolean {
    return [...this.hosts].some((host) => host.step === step);
  }

  private ask(step: string | undefined): void {
    this.giveUp();
    this.clearPanels();
    this.asking = step;
  }
}
