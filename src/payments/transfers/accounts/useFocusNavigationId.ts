import { useFocusEffect, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback } from 'react';

type ChosenElsewhere = RouteProp<Record<string, { id?: string; iban?: string } | undefined>>;

/** Parameters of which the screen knows already: whoever comes back may have chosen another account since. */
const told = new WeakSet<object>();

/** Tells, once, which account the caller of the screen has chosen already: by its contract, or by its IBAN. */
export const useFocusNavigationId = (onFocus: (id?: string, iban?: string) => void): void => {
  const { params } = useRoute<ChosenElsewhere>();
  useFocusEffect(
    useCallback(() => {
      const { id, iban } = params ?? {};
      if (!params || !told.has(params)) {
        onFocus(id, iban);
      }
      if (params) {
        told.add(params);
      }
    }, [onFocus, params]),
  );
};
