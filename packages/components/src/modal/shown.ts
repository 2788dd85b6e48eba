import { Platform } from 'react-native';

/** Milliseconds that a step waits at most, because a message stays until the customer has read it. */
const PATIENCE_MS = 1_000;

type Wait = { step: () => void; modals: object[]; limit: ReturnType<typeof setTimeout> };

/** Modals that are drawn. One that is closing still counts. */
const shown = new Set<object>();

/** Steps that wait on an iPhone, in their order. */
const waits: Wait[] = [];

/** Notes that a modal is drawn. Returns the function to call once it no longer is. */
export const noteShown = (): (() => void) => {
  const modal = {};
  shown.add(modal);
  // One frame later, the window of the modals has gone, too.
  return () =>
    void requestAnimationFrame(() => {
      shown.delete(modal);
      waits.filter(({ modals }) => !modals.some((each) => shown.has(each))).forEach(end);
    });
};

/** Runs a step at once. On an iPhone, it first waits until every modal that is drawn now has gone. */
export const onceGone = (step: () => void): void => {
  if (Platform.OS !== 'ios' || shown.size === 0) {
    step();
    return;
  }
  const wait: Wait = { step, modals: [...shown], limit: setTimeout(() => end(wait), PATIENCE_MS) };
  waits.push(wait);
};

/** Ends a wait and all earlier ones, so that the steps keep their order. Does nothing if it has ended. */
const end = (last: Wait) =>
  waits.splice(0, waits.indexOf(last) + 1).forEach(({ step, limit }) => {
    clearTimeout(limit);
    step();
  });
