import { storage } from '@zq/core';
import { crashlytics } from '@zq/platform';
import type { Refusal } from './refusal';

/** Stored values to delete, by the method of the refusal that decides it. */
const deletions = {
  mustDeleteToken: ['authToken'],
  mustDeleteUserInfoData: ['codeEtoile'],
  mustDeleteSIData: ['cleSession', 'idCle'],
} as const;

/**
 * Returns a function that reports a failed sign-in, and deletes the stored data that the bank no longer
 * accepts. This happens at once, because the next screen reads the storage. A `ConsumedError` deletes
 * nothing: without an answer of the bank, the data can still be valid.
 */
export const handleAuthenticationErrorWithTag =
  (tag: string) =>
  (error: Error): void => {
    crashlytics.log(`${tag} ${error.name}: ${error.message}`);
    for (const query of Object.keys(deletions) as (keyof typeof deletions)[]) {
      if ((error as Partial<Refusal>)[query]?.()) {
        deletions[query].forEach((key) => storage.User.removeItem(key));
      }
    }
  };
