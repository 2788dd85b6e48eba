import { useRef, useState } from 'react';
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
  const isUnderWay = useRef(false);

  const onPress = async () => {
    const { splittedIdOpe } = getSplitedOpeInfos(operation.idOpe);
    if (!splittedIdOpe || isUnderWay.current) {
      return;
    }
    const tagged = !operation.tagged;
    isUnderWay.current = true;
    setAsked(tagged);
    await updateTag(operation, { idOpe: splittedIdOpe, tagged });
    isUnderWay.current = false;
    setAsked(undefined);
  };

  return { isOn: asked ?? !!operation.tagged, onPress: () => void onPress() };
};
