import type { EngagementUser } from './engagement';

/** A browser has no engagement service: what it would be told stays where a journey can read it. */
export const saveEngagementUser = (user: EngagementUser): void => {
  Object.assign(globalThis, { __engagementUser: user });
};
