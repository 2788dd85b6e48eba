import { useCallback, useState } from 'react';

/** Operations by their ids, and whether the customer wants them ticked. */
export type Selection = ReadonlyMap<string, boolean>;

type Change = { idOp: string; pointed: boolean; initialStatus: boolean };

const NOTHING: Selection = new Map();

/** What the customer changes of an operation list's ticks, until the bank is told; it never holds what is so already. */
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
