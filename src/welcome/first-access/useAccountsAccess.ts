import { useFocusEffect } from '@react-navigation/native';
import { RemoteData } from '@zq/core';
import { useCallback, useEffect, useState } from 'react';
import { openSignedIn } from '@/security/authentication/navigation/openSignedIn';
import { atHub } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';

/** Returns `goToAccounts`, which opens the accounts after a sign-in, and whether the button must wait. */
export const useAccountsAccess = () => {
  const isLoading = useIsLoading(useStores().authInfoStore.remoteGetAuthInfo);
  return { isLoading, goToAccounts };
};

/** Opens the home page itself. Its tab may still be open on the page where the last session ended. */
const goToAccounts = () => openSignedIn(atHub(Routes.Accueil));

/**
 * True during the level check, until a sign-in screen opens. After a return, the button can be pressed again.
 */
const useIsLoading = (levelCheck: RemoteData<unknown>): boolean => {
  const [isLoading, setIsLoading] = useState(false);
  useEffect(() => {
    if (!RemoteData.isInitial(levelCheck)) {
      setIsLoading(RemoteData.isPending(levelCheck));
    }
  }, [levelCheck]);
  useFocusEffect(
    useCallback(() => {
      setIsLoading(false);
      return () => setIsLoading(false);
    }, []),
  );
  return isLoading;
};
