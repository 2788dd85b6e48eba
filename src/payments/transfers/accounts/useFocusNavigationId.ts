import { useFocusEffect, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback } from 'react';

type ChosenElsewhere = RouteProp<Record<string, { id?: string; iban?: string } | undefined>>;

/** Tells, at each visit, which account the caller of the screen has chosen already: by its contract, or by its IBAN. */
export const useFocusNavigationId = (onFocus: (id?: string, iban?: string) => void): void => {
  const { id, iban } = useRoute<ChosenElsewhere>().params ?? {};
  useFocusEffect(useCallback(() => onFocus(id, iban), [onFocus, id, iban]));
};
