/** Error that ends the work on a task once it is given up. */
export class GivenUpError extends Error {
  override name = 'GivenUpError';
}

/** Decision that a customer can make while the step before it is still running. */
type EarlyDecision<Outcome> = {
  /** True if the customer has decided on something since the step began. */
  isMade: () => boolean;
  /** True if the customer has decided on this outcome, or is about to. */
  isOn: (outcome: Outcome) => boolean;
};

/** Signature or check that a customer has started. It can be given up before it ends. */
export class CancellableTask {
  private readonly controller = new AbortController();
  private isGivenUp = false;
  private isDecided?: () => boolean;
  private readonly end = new Promise<never>((_, reject) => {
    this.signal.addEventListener('abort', () => reject(new GivenUpError()));
  });

  /**
   * `isAtStep` returns true while the customer is at the step that asked. By default, they may be anywhere.
   */
  constructor(private readonly isAtStep: () => boolean = () => true) {
    // Avoids an unhandled rejection if the task is given up while nothing waits for it.
    this.end.catch(() => {});
  }

  /** Signal that aborts when the task is given up. It closes the screen of an approval. */
  get signal(): AbortSignal {
    return this.controller.signal;
  }

  /** True while the customer is at the step that asked. */
  get isInSight(): boolean {
    return !this.isGivenUp && this.isAtStep();
  }

  /**
   * Runs the whole task. Returns undefined if it is given up. Only `wait` checks `isAtStep`, because an
   * approval counts even if the customer has gone to another page meanwhile.
   */
  async run<Outcome>(work: (task: CancellableTask) => Promise<Outcome>): Promise<Outcome | undefined> {
    try {
      return await Promise.race([work(this), this.end]);
    } catch (error) {
      if (error instanceof GivenUpError) {
        return undefined;
      }
      throw error;
    }
  }

  /**
   * Returns the outcome of a step that comes before the customer's decision. If the task was given up, or the
   * customer is elsewhere by then, `takeBack` undoes the step and the task ends. So no panel opens over
   * another screen. But if the customer has made the decision before this step has ended, the task goes on.
   */
  wait<Outcome>(
    step: PromiseLike<Outcome>,
    takeBack?: (outcome: Outcome) => void,
    decision?: EarlyDecision<Outcome>,
  ): Promise<Outcome> {
    this.isDecided = decision?.isMade;
    const inTime = Promise.resolve(step).then((outcome) => {
      this.isDecided = undefined;
      if (this.signal.aborted || !(this.isInSight || decision?.isOn(outcome))) {
        takeBack?.(outcome);
        throw new GivenUpError();
      }
      return outcome;
    });
    return Promise.race([inTime, this.end]);
  }

  /** Ends the task, unless the customer may already have approved what it waits for. */
  giveUp(): void {
    this.isGivenUp = true;
    if (!this.isDecided?.()) {
      this.controller.abort();
    }
  }
}
