import type { SmsRetriever } from './types';

/** Does nothing, because browsers fill in codes by themselves, if at all. */
export const smsRetriever: SmsRetriever = {
  startSmsRetriever: async () => false,
  getAppHash: async () => '',
  listen: () => () => {},
};
