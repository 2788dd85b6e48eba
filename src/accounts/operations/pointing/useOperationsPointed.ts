import { useCallback, useState } from 'react';
import { buildUpdatePointageMultipleOperationsService, encodePointage } from './services';

/** Operations by their ids, and whether the customer wants them ticked. */
export type Selection = ReadonlyMap<string, boolean>;

type Change = { idOp: string; pointed: boolean; initialStatus: boolean };

const NOTHING: Selection = new Map();

/** What the customer changes of an operation list's ticks, until the bank is told; it never holds what is so already. */
export const useOperationsPointed = () => {
  const [listOperationsToPoint, setListOperationsToPoint] = useState(NOTHING);
  const [isLoading, setIsLoading] = useState(false);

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

  const updatePointageMultipleOperations = async (prestationIdTechnique: string) => {
    setIsLoading(true);
    const outcome = await buildUpdatePointageMultipleOperationsService({
      b64e200_prestationIdTechnique: prestationIdTechnique,
      b64e200_operationsPointage: encodePointage(listOperationsToPoint),
    });
    setIsLoading(false);
    return outcome;
  };

  return {
    listOperationsToPoint,
    setListOperationsToPoint,
    modifyOperationPointed,
    abortOperationPointed,
    updatePointageMultipleOperations,
    isLoading,
  };
};
