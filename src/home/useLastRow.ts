import { RemoteData } from '@zq/core';
import { useRef } from 'react';
import { useIsAwaited } from '@/shared/motion/useIsAwaited';
import { useStores } from '@/shared/store/access';
import { useAreAccountsDrawn } from './useAreAccountsDrawn';
import type { WidgetRecord, WidgetType } from './widgetConfiguration';

/** Milliseconds for two answers, one after the other: the bank's and the partner's. */
const CASHBACK_PATIENCE_MS = 1000;

/**
 * Returns the index of the last widget that may be drawn so far. The height of the accounts and of the
 * cashback is only known once they are loaded, so the widgets below them wait. Call this hook from an
 * observer.
 */
export const useLastRow = (widgets: readonly WidgetRecord[]): number => {
  const { accountsStore, cashbackStore } = useStores();
  const areAccountsAwaited = useIsAwaited(!useAreAccountsDrawn());
  const placeOf = (wanted: WidgetType) => widgets.findIndex(({ type }) => type === wanted);
  const [accounts, cashback] = [placeOf('COMPTE_A_VUE'), placeOf('CASHBACK')];
  const isCashbackAwaited = useIsAwaited(
    RemoteData.isSuccess(accountsStore.remoteAccountsList) && cashback > accounts && !cashbackStore.isSettled,
    CASHBACK_PATIENCE_MS,
  );
  // Once the whole list has been drawn, it stays, even if the accounts only arrive after the wait has ended.
  const isWhole = useRef(false);
  isWhole.current ||= !areAccountsAwaited && !isCashbackAwaited;
  if (isWhole.current) {
    return widgets.length;
  }
  return areAccountsAwaited ? accounts : cashback;
};
