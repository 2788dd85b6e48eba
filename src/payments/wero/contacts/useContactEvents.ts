/*
 * Gives a contact step its tracking functions and reports its screen by itself. The screen event
 * waits until the list has loaded, whereas clicks and pop-ins are sent when a component calls the
 * returned functions. These read the store and the list at the moment of the event, so they
 * needn't be created again when either changes its content.
 */
import { useFocusEffect } from '@react-navigation/native';
import { RemoteData } from '@zq/core';
import { useCallback, useMemo } from 'react';
import type { ClickKey } from '@/shared/analytics';
import { useStores } from '@/shared/store/access';
import { wayOf } from '../stepEvent';
import type { ContactList } from '../stores/ContactsDataStore';
import { sendTrackClick, sendTrackScreen } from '../tracking';

/**
 * Returns the functions that report events of a contact step. Most events contain the number of contacts
 * shown.
 */
export const useContactEvents = (list: ContactList) => {
  const { weroStore } = useStores();
  const { useCaseEntryTracking, actionQrCode } = weroStore;
  const { data } = list;

  // Runs on focus, and again while the step has the focus if the contacts or the tracking values
  // change. A new search result therefore sends another screen event.
  useFocusEffect(
    useCallback(() => {
      if (RemoteData.isSuccess(data)) {
        sendTrackScreen('WeroContact', { nbItems: data.value.length, useCaseEntryTracking, actionQrCode });
      }
    }, [data, useCaseEntryTracking, actionQrCode]),
  );

  return useMemo(() => {
    const way = () => wayOf(weroStore);
    // Counts 0 while the list has no value, for instance before the first load ends.
    const count = () => RemoteData.getValue(list.data)?.length ?? 0;
    return {
      way,
      // Only clicks under the default key contain the number of contacts. With "ClickWeroPopin"
      // the event has just its name and the fields of `way`.
      click: (eventName: string, key: ClickKey = 'ClickWeroContact') =>
        sendTrackClick(key, {
          eventName,
          ...(key === 'ClickWeroContact' && { nbItems: count() }),
          ...way(),
        }),
      popin: () => sendTrackScreen('WeroPopin', { eventName: 'contact-non-wero', ...way() }),
      /**
       * Reports a press in the panel with a person's numbers. Its events don't contain the scanned QR code.
       */
      panelClick: (eventName: string, nbItems: number) =>
        sendTrackClick('ClickWeroToaster', {
          eventName: `toaster-selection-proxy::${eventName}`,
          nbItems,
          useCaseEntryTracking: weroStore.useCaseEntryTracking,
        }),
      panelShown: (nbItems: number) =>
        sendTrackScreen('WeroToaster', {
          eventName: 'toaster-selection-proxy',
          nbItems,
          useCaseEntryTracking: weroStore.useCaseEntryTracking,
        }),
    };
  }, [list, weroStore]);
};

export type ContactEvents = ReturnType<typeof useContactEvents>;
