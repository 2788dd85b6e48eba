/*
 * Loads the customer's cards from the shared store and chooses what to show for the state of the
 * request: placeholder, error with a retry, list, or a single card's page. The number of cards
 * drives both this choice and the screen tracking. The modal for pending transactions accompanies
 * either successful view, but not loading or failure.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Page, SharedStatusBar } from '@zq/components';
import { RemoteData, useFocusDataStore } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { OOBPendingTransactionsModal } from '@/security/vigilo/prompts/OOBPendingTransactionsModal';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { remoteConfig } from '@/shared/remote-config';
import { useStores } from '@/shared/store/access';
import { CardDetail } from '../detail/CardDetail';
import type { CardListAnswer } from '../model';
import { FailureCardList, LoadingCardList } from './CardListPlaceholders';
import { SuccessCardList } from './SuccessCardList';

/**
 * List of the customer's cards. If the remote configuration allows it, a customer with a single card sees the
 * page of that card instead.
 */
export const CardList = observer(() => {
  const [cards, retry] = useFocusDataStore(
    useStores().cardHubStore,
    ({ donnees }: CardListAnswer) => donnees ?? [],
  );
  // Undefined means that there is no list yet, whereas 0 is a real answer and is tracked as "0".
  const count = RemoteData.getValue(cards)?.length;

  // useFocusEffect runs again whenever its callback changes, so useCallback limits tracking to a
  // new focus or a new count instead of every render.
  useFocusEffect(
    useCallback(() => {
      if (count !== undefined) {
        void AnalyticsService.trackScreen(Screens.AccueilCartes, { nbCartes: String(count) });
      }
    }, [count]),
  );

  if (RemoteData.isSuccess(cards) && count === 1 && remoteConfig.getBoolean('new_cards_menu_enabled')) {
    return (
      <>
        <CardDetail hideBackButton card={cards.value[0]} />
        <OOBPendingTransactionsModal />
      </>
    );
  }
  return (
    <Page kind="with-header-background">
      <SharedStatusBar kind="connected" />
      {RemoteData.isSuccess(cards) ? (
        <>
          <SuccessCardList data={cards.value} />
          <OOBPendingTransactionsModal />
        </>
      ) : RemoteData.isFailure(cards) ? (
        <FailureCardList onRefresh={retry} />
      ) : (
        <LoadingCardList />
      )}
    </Page>
  );
});
