import { actionBound, makeObservable, observable } from 'mobx';
import { currentStepKey } from '@/shared/presence/useIsAtStep';
import { CancellableTask } from './CancellableTask';

/** Component that can show the panels of a signature. A page outside the navigation has no step. */
export type SignatureHost = { readonly step: string | undefined };

/**
 * Screens that can show the panels of a signature. Several can be open at once. The panels appear at the step
 * that has started the newest signature. If that step closes, its signature is given up.
 */
export class SignatureHosts {
  /**
   * Step that shows the panels. Undefined if the step in front can't show them, for example if a page asks
   * after the customer has changed to another tab. The next screen that can show them then does.
   */
  asking: string | undefined = undefined;
  private readonly hosts = new Set<SignatureHost>();
  private readonly tasks = new Set<CancellableTask>();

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

  /** True while a customer signs something, or while the bank is asked whether they can. */
  get isSigning(): boolean {
    return this.tasks.size > 0;
  }

  giveUp(): void {
    this.tasks.forEach((task) => task.giveUp());
  }

  /** Runs work for the step at which the customer is. Returns undefined if it is given up. */
  async run<Outcome>(
    work: (task: CancellableTask) => Promise<Outcome>,
    isAtStep?: () => boolean,
  ): Promise<Outcome | undefined> {
    const step = currentStepKey();
    const asking = this.canShow(step) ? step : undefined;
    if (this.asking !== asking) {
      this.ask(asking);
    }
    const task = new CancellableTask(isAtStep);
    this.tasks.add(task);
    try {
      return await task.run(work);
    } finally {
      this.tasks.delete(task);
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
