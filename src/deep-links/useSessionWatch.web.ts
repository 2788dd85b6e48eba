import { CommonActions } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { useEffect } from 'react';
import { Routes } from '@/navigation/routes';
import { watchSession } from './watchSession';

const entry = { name: Routes.AppEntryLoading, params: { sessionExpired: true } };

/** Decides the start anew when the page was hidden for too long. */
export const useSessionWatch = (): void =>
  useEffect(
    () =>
      watchSession(() => ReactNavigationHelper.dispatch(CommonActions.reset({ index: 0, routes: [entry] }))),
    [],
  );
