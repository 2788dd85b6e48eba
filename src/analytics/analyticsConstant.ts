import { trackDeeplink } from './trackDeeplink';

/** Tracking functions that packages call by name. A name that is not here does nothing. */
export const analyticsConstant = { trackScreen: { trackDeeplink }, trackClick: {} };
