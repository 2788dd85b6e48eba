import { storage } from '@zq/core';
import { crashlytics } from '@zq/platform';
import type { Refusal } from './refusal';

/** What a refusal can call for deleting, and where the customer's storage keeps it. */
const deletions = {
  mustDeleteToken: ['authToken'],
  mustDeleteUserInfoData: ['codeEtoile'],
  mustDeleteSIData: ['cleSession', 'idCle'],
} as const;

/**
 * Reports the failures of one way to sign in, and deletes at once what the bank no longer accepts: the next screen
 * reads the storage. A failure that was only told by the transport says nothing about stored data.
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
