import { AuthenticationQueueManager } from '@zq/authentication';
import { Modal } from '@zq/components';
import {
  ENV,
  Fetcher,
  RequestServiceBase,
  SessionManager,
  clearOldPdfFiles,
  clearSessionCookies,
  takeBackFromBank,
} from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { clearPagePhotos, crashlytics } from '@zq/platform';
import { rootStore } from '@/shared/store/access';

/*
 * Life of a session: who is signed in, and what ends with them. The README of `src/shared` has a table of all
 * ways in which a session ends.
 */

type Customer = {
  /**
   * `RequestServiceBase.departures` when they signed in. They are signed in as long as that still has the same
   * value. Undefined before the first sign-in.
   */
  departures?: number;
  /**
   * True if they have left a sign-in and are back on their pages. They are still signed in, but nobody has proved
   * since that the phone is in the same hands.
   */
  isDoubted: boolean;
};

/** Customer who signed in last. */
let customer: Customer = { isDoubted: false };

/** True if somebody has typed a code, and the bank hasn't said whose it is. */
let hasNewcomer = false;

let sessionEnded: Promise<void> = Promise.resolve();

/** True once a customer has signed in to the level that opens the accounts, until their session ends. */
export const isSomebodyHere = (): boolean => customer.departures === RequestServiceBase.departures;

/** Notes that a customer has completed a sign-in. */
export const noteCustomer = (): void => {
  customer = { departures: RequestServiceBase.departures, isDoubted: false };
  hasNewcomer = false;
};

/**
 * Returns a check for later. It returns true if a customer has signed in meanwhile, and is neither signed out nor
 * doubted.
 */
export const createSignInCheck = (): (() => boolean) => {
  const before = customer;
  return () => customer !== before && isSomebodyHere() && !customer.isDoubted;
};

/** Notes that somebody types a code. The session at the bank can be theirs from now on. */
export const noteNewcomer = (): void => {
  hasNewcomer = true;
};

/** Notes that the bank has named the newcomer, or has refused them. */
export const forgetNewcomer = (): void => {
  hasNewcomer = false;
};

/**
 * True if the session at the bank may belong to somebody whom the bank hasn't named. The open pages can still
 * be those of another customer.
 */
export const isNewcomerAtBank = (): boolean => hasNewcomer;

/** Notes that the customer has left a sign-in, by a link or by the browser's arrow. */
export const doubtCustomer = (): void => {
  customer.isDoubted = true;
};

export const isCustomerDoubted = (): boolean => isSomebodyHere() && customer.isDoubted;

/**
 * Resolves once the cookies of an ended session are removed. Wait for this before you go on for another
 * customer.
 */
export const untilSessionEnded = (): Promise<void> => sessionEnded;

/**
 * Ends the session at the bank, and resolves once that is done. From this call on, nobody is signed in, and no
 * request uses the session.
 */
export const endAtBank = (): Promise<void> => {
  hasNewcomer = false;
  RequestServiceBase.abortAll();
  // The bank only cancels open approvals while it knows the customer. So these requests are sent before
  // `holdUntil` stops all others.
  const ended = takeBackFromBank()
    .then(() => clearSessionCookies(ENV.zqSiteBaseUrl))
    .catch((error: Error) => crashlytics.recordError(error, 'endAtBank'));
  Fetcher.holdUntil(ended);
  const earlier = sessionEnded;
  sessionEnded = ended.then(() => earlier);
  return sessionEnded;
};

/**
 * If nobody is signed in, ends the session that the bank may still know. A late answer can bring back that of
 * somebody who has gone. Returns true if nobody is signed in.
 */
export const endFormerSession = async (): Promise<boolean> => {
  if (isSomebodyHere()) {
    return false;
  }
  await endAtBank();
  return true;
};

/** Way to empty the stores. `resetGroups.ts` says what each one keeps. */
type Emptying = 'resetAll' | 'resetAfterSignOut' | 'resetForNewcomer';

type ForgetOptions = {
  emptying?: Emptying;
  /** True if the next customer is already signing in. The requests that wait for that sign-in are theirs. */
  isNextSigningIn?: boolean;
};

/**
 * Clears everything that was sent, kept or loaded for a customer who has gone. Nothing of it may reach the next
 * one. The bank still knows them.
 */
export const forgetCustomer = ({
  emptying = 'resetAll',
  isNextSigningIn = false,
}: ForgetOptions = {}): void => {
  RequestServiceBase.abortAll();
  if (!isNextSigningIn) {
    AuthenticationQueueManager.clearRecovery();
  }
  rootStore()[emptying]();
  void clearOldPdfFiles();
  void clearPagePhotos();
};

/**
 * Clears everything after a profile was chosen, so that its customer starts from the beginning. If they are
 * the current customer, they stay signed in. For any other one, `switchToProfile` has ended the session before.
 */
export const forgetForChosen = (): void => {
  const isInUse = isSomebodyHere();
  forgetCustomer();
  if (isInUse) {
    customer.departures = RequestServiceBase.departures;
  }
};

/**
 * Ends the customer's session, on the device at once and at the bank a moment later, see `untilSessionEnded`.
 * It closes no pages. The caller must do so without an `await` in between.
 */
export const endSession = (emptying?: Emptying): void => {
  Fetcher.setMode('sequential');
  Modal.closeAll();
  forgetCustomer({ emptying });
  OobSDKWrapper.invalidateCache();
  void endAtBank();
};

/** Ends the session of a customer who was away too long, or whose window has closed. */
export const handleExpiredSession = (): void => {
  SessionManager.resetLastBackgroundTime();
  endSession();
};
