import { useSingleRun } from '@zq/core';
import { useState } from 'react';
import type { OperationCourante } from '../models';
import { getSplitedOpeInfos } from '../operationRules';
import { useOperationTag } from './useOperationTag';

/**
 * Returns the props of the switch that ticks an operation. It changes at once, and changes back if the bank
 * refuses.
 */
export const usePointage = (operation: OperationCourante) => {
  const updateTag = useOperationTag();
  const [asked, setAsked] = useState<boolean>();

  const [press] = useSingleRun(async () => {
    const { splittedIdOpe } = getSplitedOpeInfos(operation.idOpe);
    if (splittedIdOpe) {
      const tagged = !operation.tagged;
      setAsked(tagged);
      await updateTag(operation, { idOpe: splittedIdOpe, tagged });
      setAsked(undefined);
    }
  });

  return { isOn: asked ?? !!operation.tagged, onPress: () => void press() };
};
