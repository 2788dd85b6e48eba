import { storage } from '@zq/core';

/*
 * Whose authenticator this phone is. The user store has three values for it:
 * - `seaId`: the profile of the owner, who approves with this phone
 * - `seaIdOwner`: the owner's customer number, once somebody else has signed in
 * - `oobActivationState`: the activation that another customer has begun. It replaces the owner's registration
 *   only when it is complete. So the owner can still approve if it never is.
 */

type BegunActivation = { seaId: string; customer: string | null };

/** Returns the owner's profile, even if another customer signed in last. */
export const getOwnerSeaID = (): string | null => storage.User.getItem('seaId');

/**
 * Returns the profile of the customer who signed in last, or null if they have none on this phone. They may not
 * see the owner's operations.
 */
export const getStoredSeaID = (): string | null => {
  if (!isOwnedByAnother()) {
    return getOwnerSeaID();
  }
  const begun = readBegunActivation();
  return begun?.customer === storage.User.getItem('idStat') ? begun.seaId : null;
};

/** True if somebody else has signed in since the owner activated this phone. */
const isPhoneShared = (): boolean => Boolean(storage.User.getItem('seaIdOwner'));

/** True if the owner isn't the customer who signed in last. */
const isOwnedByAnother = (): boolean =>
  isPhoneShared() && storage.User.getItem('seaIdOwner') !== storage.User.getItem('idStat');

/**
 * Stores who the owner is, before another customer signs in. The phone then works again when the owner comes
 * back. A new activation would need a code by SMS.
 */
export const keepOwner = (): void => {
  const customer = storage.User.getItem('idStat');
  if (customer && getOwnerSeaID() && !isPhoneShared()) {
    storage.User.setItem('seaIdOwner', customer);
  }
};

/** Stores the profile that the SDK has created for an activation. */
export const keepActivation = (seaId: string): void => {
  if (isOwnedByAnother()) {
    storage.User.setItem('oobActivationState', { seaId, customer: storage.User.getItem('idStat') });
  } else {
    register(seaId);
  }
};

/** Replaces the owner's registration by a begun activation, because the phone is now active for it. */
export const completeActivation = (seaId: string | null): void => {
  if (seaId && readBegunActivation()?.seaId === seaId && getStoredSeaID() === seaId) {
    register(seaId);
  }
};

/**
 * Clears the customer's activation or registration. Does nothing if the next customer has come meanwhile with a
 * profile of their own.
 */
export const forgetActivation = (seaId: string | null): void => {
  if (getStoredSeaID() !== seaId) {
    return;
  }
  storage.User.removeItem('oobActivationState');
  if (seaId && !isOwnedByAnother()) {
    storage.User.removeItem('seaId');
    storage.User.removeItem('seaIdOwner');
  }
};

const register = (seaId: string) => {
  storage.User.setItem('seaId', seaId);
  storage.User.removeItem('seaIdOwner');
  storage.User.removeItem('oobActivationState');
};

const readBegunActivation = (): BegunActivation | undefined => {
  // An earlier version may have stored something else under this key.
  const stored = storage.User.getItem('oobActivationState') as Partial<BegunActivation> | null;
  return stored?.seaId ? (stored as BegunActivation) : undefined;
};
