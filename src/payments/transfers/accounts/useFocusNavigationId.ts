import { useFocusEffect, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStores } from '@/shared/store/access';

type ChosenElsewhere = RouteProp<Record<string, { id?: string; iban?: string } | undefined>>;

/** Parameters that have begun a transfer already: whoever comes back to that step corrects it. */
const told = new WeakSet<object>();

/**
 * For a step with which a transfer can begin. Who comes from elsewhere brings parameters, be they empty: the former
 * transfer is forgotten. Tells which account they have chosen already: by its contract, or by its IBAN.
 */
export const useFocusNavigationId = (onFocus: (id?: string, iban?: string) => void): void => {
  const { vupriStore } = useStores();
  const { params } = useRoute<ChosenElsewhere>();
  useFocusEffect(
    useCallback(() => {
      if (params && told.has(params)) {
        return;
      }
      if (params) {
        told.add(params);
        vupriStore.beginTransfer();
      }
      onFocus(params?.id, params?.iban);
    }, [onFocus, params, vupriStore]),
  );
};
