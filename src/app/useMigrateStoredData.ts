/*
 * Starts the migration of stored data when the component mounts, and renders again when it ends.
 */
import { crashlytics } from '@zq/platform';
import { useEffect, useState } from 'react';
import { migrateStoredData } from './migrateStoredData';

/** True once the migration has ended, well or not. */
export const useMigrateStoredData = (): boolean => {
  const [isDone, setDone] = useState(false);
  useEffect(() => {
    // The `catch` stands before the `then`, so a failed migration also sets the state; otherwise a
    // caller that waits for true would wait forever.
    void migrateStoredData()
      .catch((error: unknown) => {
        if (error instanceof Error) {
          crashlytics.recordError(error, 'useMigrateStoredData#useEffect');
        }
      })
      .then(() => setDone(true));
  }, []);
  return isDone;
};
