let acts = 0;

/** Notes that the customer has pressed something, or has signed in on a screen. */
export const countAct = (): void => {
  acts += 1;
};

const MOST_SILENT_REPLAYS = 3;

/**
 * Number of times that each request was sent again since the customer's last act, and
 * the value of `acts` then.
 */
const replays = new WeakMap<object, { count: number; acts: number }>();

const replaysSinceAct = (call: object): number => {
  const last = replays.get(call);
  return last?.acts === acts ? last.count : 0;
};

export const countReplay = (call: object): void => {
  replays.set(call, { count: replaysSinceAct(call) + 1, acts });
};

/**
 * True once a request was sent again several times while the customer did nothing. The bank has then accepted
 * the device's token each time, but the token doesn't reach the level. Without a sign-in screen, the request
 * would be sent forever.
 */
export const needsCustomer = (call: object): boolean => replaysSinceAct(call) >= MOST_SILENT_REPLAYS;
