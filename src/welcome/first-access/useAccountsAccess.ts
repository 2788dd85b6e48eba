import { useFocusEffect } from '@react-navigation/native';
import { RemoteData } from '@zq/core';
import { useCallback, useEffect, useState } from 'react';
import { openSignedIn } from '@/security/authentication/navigation/openSignedIn';
import { atHub } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';

/** The way from a signed-out screen to the accounts, and whether it is being gone. */
export const useAccountsAccess = () => {
  const isLoading = useIsLoading(useStores().authInfoStore.remoteGetAuthInfo);
  return { isLoading, goToAccounts };
};

/** Down to the tab's first page: the tab may still be open beneath, on the page where a session ended. */
const goToAccounts = () => openSignedIn(atHub(Routes.Accueil));

/** True during the level check, until a sign-in screen opens: back from there, the button can be pressed again. */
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
