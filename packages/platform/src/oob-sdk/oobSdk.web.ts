import { received } from '../received';
import type { OobAnswer, OobSdk } from './types';

const DONE = { sdkReturnCode: '00', sdkReturnLabel: 'OK' };

/**
 * The sandbox bank stands at the other end. Which profiles this browser can approve for, a journey or somebody at the
 * console says in `__platform`.
 */
export const oobSdk: OobSdk = {
  setHeaders: async () => DONE,
  checkSDK: async () => DONE,
  updateSSEInfo: async () => DONE,
  getProfiles: async () => ({ ...DONE, sdkProfileList: received.oobProfiles }),
  getContexts: async (transactionIds) => ask('pendingApprovals', transactionIds),
  accept: async (contextIds) => ask('answerApprovals', contextIds, true),
  refuse: async (contextIds) => ask('answerApprovals', contextIds, false),
};

const ask = async (question: string, ...values: unknown[]): Promise<OobAnswer> => {
  const response = await fetch(`/sandbox/${question}`, { method: 'POST', body: JSON.stringify(values) });
  const contextIds = response.ok ? ((await response.json()) as string[]) : [];
  return contextIds.length > 0
    ? { ...DONE, sdkContextList: contextIds.map((contextId) => ({ contextId })) }
    : { sdkReturnCode: '93', sdkReturnLabel: 'ERROR_TRS_NOT_AVAILABLE' };
};
