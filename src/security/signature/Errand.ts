/** Thrown at whoever works on something that the customer no longer wants. */
export class GivenUpError extends Error {
  override name = 'GivenUpError';
}

/** What a customer has asked for, until it is done or given up. */
export class Errand {
  private readonly controller = new AbortController();
  private readonly end = new Promise<never>((_, reject) => {
    this.signal.addEventListener('abort', () => reject(new GivenUpError()));
  });

  /** Without `isAtStep` the customer may be anywhere. */
  constructor(private readonly isAtStep: () => boolean = () => true) {
    // It may be given up while nobody waits.
    this.end.catch(() => {});
  }

  /** For what stays open until the customer has decided. */
  get signal(): AbortSignal {
    return this.controller.signal;
  }

  /**
   * The whole of it. Gives nothing once it is given up, but doesn't ask where the customer is: what they have approved
   * counts, also when their phone was faster than the page that they went to.
   */
  async run<Outcome>(work: (errand: Errand) => Promise<Outcome>): Promise<Outcome | undefined> {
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
   * Gives the outcome of a step before the customer decides. Nobody is asked over another screen for what they have
   * pressed here: an outcome that comes too late, or while they are elsewhere, is taken back, and nothing after it happens.
   */
  wait<Outcome>(step: PromiseLike<Outcome>, takeBack?: (outcome: Outcome) => void): Promise<Outcome> {
    const inTime = Promise.resolve(step).then((outcome) => {
      if (this.signal.aborted || !this.isAtStep()) {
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
