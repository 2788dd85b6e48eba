import { useCallback, useState } from 'react';

/** Changed ticks by the id of the operation. True means that the customer wants the operation ticked. */
export type Selection = ReadonlyMap<string, boolean>;

type Change = { idOp: string; pointed: boolean; initialStatus: boolean };

const NOTHING: Selection = new Map();

/**
 * Returns the ticks that the customer has changed but not sent yet, and the functions that change or clear
 * them. A tick that is changed back is no longer included.
 */
export const useOperationsPointed = () => {
  const [listOperationsToPoint, setListOperationsToPoint] = useState(NOTHING);

  const modifyOperationPointed = useCallback(
    ({ idOp, pointed, initialStatus }: Change) =>
      setListOperationsToPoint((selection) => {
        const changed = new Map(selection);
        if (pointed === initialStatus) {
          changed.delete(idOp);
        } else {
          changed.set(idOp, pointed);
        }
        return changed;
      }),
    [],
  );
  const abortOperationPointed = useCallback(() => setListOperationsToPoint(NOTHING), []);
  return { listOperationsToPoint, modifyOperationPointed, abortOperationPointed };
};
