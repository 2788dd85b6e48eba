import { RemoteData } from '@zq/core';
import { useRef } from 'react';
import { useIsAwaited } from '@/accounts/loading/useIsAwaited';
import { useStores } from '@/shared/store/access';
import { useAreAccountsDrawn } from './useAreAccountsDrawn';
import type { WidgetRecord, WidgetType } from './widgetConfiguration';

/** The bank's answer, then the partner's. */
const CASHBACK_PATIENCE_MS = 1000;

/**
 * The last widget that may be drawn so far, for an observer. The accounts and the cashback take as much room as they have
 * to tell, and the cashback often none: what stands below them comes after them.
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
  // What has been drawn stays, also when the accounts were given up and come after all.
  const isWhole = useRef(false);
  isWhole.current ||= !areAccountsAwaited && !isCashbackAwaited;
  if (isWhole.current) {
    return widgets.length;
  }
  return areAccountsAwaited ? accounts : cashback;
};
