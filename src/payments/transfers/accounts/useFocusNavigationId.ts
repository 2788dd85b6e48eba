import { useFocusEffect, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStores } from '@/shared/store/access';

type ChosenElsewhere = RouteProp<Record<string, { id?: string; iban?: string } | undefined>>;

/**
 * Route parameters that have already started a transfer. A customer who comes back to their step corrects
 * that transfer, and must not start another one.
 */
const told = new WeakSet<object>();

/**
 * Starts a new transfer if the customer comes to this step from outside the wizard. Only then does the route
 * have parameters, which can be empty. `onFocus` gets the account that they name, by its contract or its
 * IBAN.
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
