import type { SmsRetriever } from './types';

/** A browser fills in codes by itself, if at all. */
export const smsRetriever: SmsRetriever = {
  startSmsRetriever: async () => false,
  getAppHash: async () => '',
  listen: () => () => {},
};
