/** Error that ends the work on a task once it is given up. */
export class GivenUpError extends Error {
  override name = 'GivenUpError';
}

/** Signature or check that a customer has started. It can be given up before it ends. */
export class CancellableTask {
  private readonly controller = new AbortController();
  private readonly end = new Promise<never>((_, reject) => {
    this.signal.addEventListener('abort', () => reject(new GivenUpError()));
  });

  /**
   * `isAtStep` returns true while the customer is at the step that asked. By default, they may be anywhere.
   */
  constructor(readonly isAtStep: () => boolean = () => true) {
    // Avoids an unhandled rejection if the task is given up while nothing waits for it.
    this.end.catch(() => {});
  }

  /** Signal that aborts when the task is given up. It closes the screen of an approval. */
  get signal(): AbortSignal {
    return this.controller.signal;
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
   * another screen. `isOpen` returns true if the customer is elsewhere because they already decide on this outcome.
   */
  wait<Outcome>(
    step: PromiseLike<Outcome>,
    takeBack?: (outcome: Outcome) => void,
    isOpen?: (outcome: Outcome) => boolean,
  ): Promise<Outcome> {
    const inTime = Promise.resolve(step).then((outcome) => {
      if (this.signal.aborted || !(this.isAtStep() || isOpen?.(outcome))) {
        takeBack?.(outcome);
        throw new GivenUpError();
      }
      return outcome;
    });
    return Promise.race([inTime, this.end]);
  }

  giveUp(): void {
    this.controller.abort();
  }
}
