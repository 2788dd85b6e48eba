let acts = 0;

/** The customer has pressed something, or has signed in on a screen. */
export const countAct = (): void => {
  acts += 1;
};

const MOST_SILENT_REPLAYS = 3;

/** For each request that was sent again: how often, and what the customer had done by then. */
const replays = new WeakMap<object, { count: number; acts: number }>();

const replaysSinceAct = (call: object): number => {
  const last = replays.get(call);
  return last?.acts === acts ? last.count : 0;
};

export const countReplay = (call: object): void => {
  replays.set(call, { count: replaysSinceAct(call) + 1, acts });
};

/**
 * True once a request was sent again several times while the customer did nothing. The bank accepts the device's token,
 * but this does not reach the level: without a screen the request would be sent for ever.
 */
export const needsCustomer = (call: object): boolean => replaysSinceAct(call) >= MOST_SILENT_REPLAYS;
