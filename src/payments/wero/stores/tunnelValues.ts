import type { WeroMessage, WeroPerson } from '../services/records';
import type { SingleRun } from './SingleRun';

/** What sending money and asking for it have in common. */
export type Tunnel = {
  /** Whom the customer pays or asks. */
  readonly person: WeroPerson | null;
  readonly amount: string | null;
  readonly weroMessage: WeroMessage | null;
  readonly sending: SingleRun;
  clear: () => void;
};

/** "12.50" is "12.5"; what follows a number does not count. */
export const toAmountText = (text: string): string => String(Number.parseFloat(text));

export const toWeroMessage = (message?: WeroMessage | null): WeroMessage | null =>
  message?.motif || message?.reaction ? message : null;
