import type { Call } from '@zq/core';

let acts = 0;

/** Notes that the customer has pressed something, or has signed in on a screen. */
export const countAct = (): void => {
  acts += 1;
};

/** Returns a function for later. It returns true if the customer has done one of these since this call. */
export const rememberAct = (): (() => boolean) => {
  const before = acts;
  return () => acts !== before;
};

const MOST_SILENT_REPLAYS = 3;
/**
 * Time after which the count begins again. The application doesn't see presses on a page of the bank. Without
 * this limit, a customer who uses one page for long would have to type their code at its fourth sign-in.
 */
const MEMORY_MS = 60_000;

const replaysSinceAct = ({ replays }: Call): number =>
  replays?.sinceAct === acts && Date.now() - replays.lastAt < MEMORY_MS ? replays.count : 0;

export const countReplay = (call: Call): void => {
  call.replays = { count: replaysSinceAct(call) + 1, sinceAct: acts, lastAt: Date.now() };
};

/**
 * True once a request was sent again several times while the customer did nothing. The bank has then accepted
 * the device's token each time, but the token doesn't reach the level. Without a sign-in screen, the request
 * would be sent forever.
 */
export const isRepeatedInVain = (call: Call): boolean => replaysSinceAct(call) >= MOST_SILENT_REPLAYS;
