/*
 * Loads the accounts that can pay, together with the ceiling and the list entries for display. The
 * answer passes through withEntries before screens see it. Two refusals are turned into a detour
 * to the settings instead of an error.
 */
import { useFocusEffect } from '@react-navigation/native';
import { RemoteData, useFocusDataStore, type ServerAnswer } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { useCallback } from 'react';
import { hasReason } from '@/payments/common/errors';
import { useStores } from '@/shared/store/access';
import { toDebitEntry, type WeroAccountEntry } from '../accountEntries';
import type { DebitAccount } from '../services/records';
import { useDeviceId } from '../useDeviceId';
import { useSettingsDetour } from '../useSettingsDetour';

/**
 * The ceiling can arrive as a number or as text, so it has to be parsed before use.
 */
type Answer = {
  listeEmetteursWero: DebitAccount[];
  plafondWeroEnvoiArgent: number | string;
  hasOtherEligibleAccounts: boolean;
};
type DebitAccounts = Answer & { accountList: WeroAccountEntry[] };

/**
 * Keeps the raw accounts beside the entries, in the same order.
 */
const withEntries = ({ donnees }: ServerAnswer<Answer>): DebitAccounts => ({
  ...donnees,
  accountList: donnees.listeEmetteursWero.map(toDebitEntry),
});

/** Refusals of customers without an account for Wero. */
const SETTINGS_REASONS = ['err_funct_23512', 'err_funct_23514'];

type Outcome = { accounts: RemoteData<DebitAccounts>; refresh: () => void; openSettings: () => void };

/** Returns the accounts that can pay. If there is none, opens the page on which the customer sets one up. */
export const useWeroListAccountsEmetteur = (): Outcome => {
  const { weroListAccountsDataStore } = useStores();
  const id = useDeviceId();
  // The device identifier is null at first. The empty string only satisfies the type, and the last
  // argument stays false until the identifier is known.
  const [accounts, refresh] = useFocusDataStore(
    weroListAccountsDataStore,
    withEntries,
    { an200_deviceID: id ?? '', an200_appID: ZQDeviceInfo.APP_ID, an200_isBack: false },
    id !== null,
  );

  const openSettings = useSettingsDetour();
  const error = RemoteData.isFailure(accounts) ? accounts.error : undefined;
  const needsSettings = SETTINGS_REASONS.some((reason) => hasReason(error, reason));
  // Runs at each focus, so a customer who returns while the refusal still stands is sent to the
  // settings again.
  useFocusEffect(
    useCallback(() => {
      if (needsSettings) {
        openSettings();
      }
    }, [needsSettings, openSettings]),
  );
  // These failures open the settings, so no error is shown.
  return { accounts: needsSettings ? RemoteData.initial() : accounts, refresh, openSettings };
};
