import { toldMontant } from '@/accounts/montant';
import type { LastOperationsAnswer } from '@/accounts/operations/records';

type Operations = LastOperationsAnswer['donnees']['data'];
export type LastOperation = Operations['operations'][number];

/** Returns the operations that have an amount. The bank sends the list in `data` or beside it. */
export const listOperations = ({ donnees }: LastOperationsAnswer): readonly LastOperation[] => {
  const { data, operations }: Partial<LastOperationsAnswer['donnees'] & Operations> = donnees ?? {};
  const rows: unknown = data?.operations ?? operations;
  return Array.isArray(rows) ? rows.filter((row: LastOperation | null) => toldMontant(row?.montant)) : [];
};

const SHOWN = 3;

/** Returns the newest three operations, the newest first. */
export const chooseNewest = (operations: readonly LastOperation[]): LastOperation[] =>
  operations.toSorted((one, other) => rank(other) - rank(one)).slice(0, SHOWN);

const rank = ({ date }: LastOperation) => Number.parseInt(String(date), 10) || 0;
