/** Thrown at whoever works on something that the customer no longer wants. */
export class GivenUpError extends Error {
  override name = 'GivenUpError';
}

/** What a customer has asked for, until it is done or given up. */
export class Errand {
  private isGivenUp = false;
  private reject: (error: GivenUpError) => void = () => {};
  private readonly end = new Promise<never>((_, reject) => {
    this.reject = reject;
  });

  constructor() {
    // It may be given up while nobody waits.
    this.end.catch(() => {});
  }

  /** Gives the outcome of a step. One that comes too late is dropped, and nothing after it happens. */
  async wait<Outcome>(step: PromiseLike<Outcome>): Promise<Outcome> {
    const outcome = await Promise.race([step, this.end]);
    if (this.isGivenUp) {
      throw new GivenUpError();
    }
    return outcome;
  }

  giveUp(): void {
    this.isGivenUp = true;
    this.reject(new GivenUpError());
  }
}
