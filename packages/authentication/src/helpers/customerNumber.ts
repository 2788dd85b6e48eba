import type { StepUpDemand } from '@zq/core';

export const CODE_CLIENT_MAX_LENGTH = 8;

export const isUserIdLengthValid = (userId: string): boolean => userId.length === CODE_CLIENT_MAX_LENGTH;
export const isUserIdValid = (userId: string | null | undefined): userId is string =>
  /^\d{8}$/.test(userId ?? '');
/** "******78", the form in which a remembered number comes back from the bank. */
export const isUserIdEtoile = (userId: string): boolean => /^\*{6}\d{2}$/.test(userId);

/** The bank asks for a step-up because it does not know this device. */
export const hasNewDeviceProcedure = ({ list_proc }: StepUpDemand): boolean =>
  list_proc.some(({ reason }) => reason === 'new_device');
