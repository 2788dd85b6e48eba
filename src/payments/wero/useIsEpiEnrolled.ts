import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { getIsEpiEnrolled } from './getIsEpiEnrolled';

/**
 * True if the customer has activated Wero on this device. Checks again at each visit, because other screens
 * activate it.
 */
export const useIsEpiEnrolled = (): boolean => {
  const [isEnrolled, setIsEnrolled] = useState(getIsEpiEnrolled);
  useFocusEffect(useCallback(() => setIsEnrolled(getIsEpiEnrolled()), []));
  return isEnrolled;
};
