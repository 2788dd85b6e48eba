import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { getIsEpiEnrolled } from './getIsEpiEnrolled';

/** A customer opens the service on other screens: it is read anew on each return. */
export const useIsEpiEnrolled = (): boolean => {
  const [isEnrolled, setIsEnrolled] = useState(getIsEpiEnrolled);
  useFocusEffect(useCallback(() => setIsEnrolled(getIsEpiEnrolled()), []));
  return isEnrolled;
};
