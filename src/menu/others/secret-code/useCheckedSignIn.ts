import { useFocusEffect } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { useCallback } from 'react';
import { startAnew } from '@/links/arrival';
import { isSignInChecked } from '@/links/checkedSignIn';
import { Routes } from '@/shared/navigation/routes';

/**
 * Leads customers to the start if they leave the change of their secret code while the bank's check of their
 * sign-in demands it. They aren't signed in, so their pages must not open.
 */
export const useCheckedSignIn = (): void =>
  useFocusEffect(
    useCallback(
      () => () => {
        if (isSignInChecked() && !CHANGE.has(ReactNavigationHelper.getCurrentRoute()?.name)) {
          startAnew();
        }
      },
      [],
    ),
  );

const CHANGE: ReadonlySet<string | undefined> = new Set([
  Routes.ChangeSecretCode,
  Routes.ChangeSecretCodeSuccess,
]);
