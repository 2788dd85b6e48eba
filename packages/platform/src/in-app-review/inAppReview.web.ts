/*
 * Browsers have no such dialog, so `show` resolves without doing anything.
 */
import type { InAppReview } from './types';

export const inAppReview: InAppReview = { isAvailable: () => false, show: async () => {} };
