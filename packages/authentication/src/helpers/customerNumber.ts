import type { StepUpDemand } from '@zq/core';

export const CODE_CLIENT_MAX_LENGTH = 8;

export const isUserIdLengthValid = (userId: string): boolean => userId.length === CODE_CLIENT_MAX_LENGTH;
export const isUserIdValid = (userId: string | null | undefined): userId is string =>
  /^\d{8}$/.test(userId ?? '');
/**
 * Returns true for a masked number like "******78". The bank sends the number of a
 * remembered customer this way.
 */
export const isUserIdEtoile = (userId: string): boolean => /^\*{6}\d{2}$/.test(userId);

/** Returns true if the bank demands the sign-in because it doesn't know this device. */
export const hasNewDeviceProcedure = ({ list_proc }: StepUpDemand): boolean =>
  list_proc.some(({ reason }) => reason === 'new_device');
