import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { Page, SharedStatusBar, StyledReverseScrollView } from '@zq/components';
import { RemoteData, useFocusDataStore } from '@zq/core';
import { useGetPendingApplePassesInfo, useLatest } from '@zq/platform';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { handleNavigationBackPress } from '@/shared/navigation/header';
import { atOperationsOf } from '@/shared/navigation/inTab';
import type { Navigation } from '@/shared/navigation/routes';
import { useArrival } from '@/shared/presence/useArrival';
import { remoteConfig } from '@/shared/remote-config';
import { useStores } from '@/shared/store/access';
import { FailureCardDetail, LoadingCardDetail } from '../loading/CardDetailPlaceholders';
import type { CardDetailAnswer, NamedCard } from '../model';
import { readNamedCard } from '../readNamedCard';
import { getServiceDetailParams } from '../services';
import { SuccessCardDetail } from './SuccessCardDetail';

type Parameters = {
  carte?: NamedCard;
  /** Family of the account that the card debits. */
  typePrestation?: string;
  /** True if a link has opened the screen. The card then loads again each time the customer comes to it. */
  isNavigationCalled?: boolean;
};

type Props = { card?: NamedCard; hideBackButton?: boolean };

export const CardDetail = observer(({ card, hideBackButton }: Props) => {
  const navigation = useNavigation<Navigation>();
  const { params = {} } = useRoute<RouteProp<Record<string, Parameters | undefined>>>();
  const { typePrestation, isNavigationCalled = false } = params;
  const named = readNamedCard(params.carte ?? card);
  useReloadOnFocus(isNavigationCalled);
  const passes = useGetPendingApplePassesInfo();
  const { cardDetailStore, cardHubStore, operationsStore } = useStores();
  const [detail, retry] = useFocusDataStore(
    cardDetailStore,
    // The answer can lack the alias. If the request was made with it, it is known anyway.
    ({ donnees }: CardDetailAnswer) => ({
      ...donnees,
      aliasCarte: donnees.aliasCarte ?? named?.aliasCarte ?? '',
    }),
    getServiceDetailParams(named, passes),
  );
  const retryCeilings = useCeilingsAhead(named);
  const askAgain = () => {
    retryCeilings();
    retry();
    // The bank may have replaced the card since the list was read.
    cardHubStore.clear();
  };
  useOnLeave(RemoteData.isFailure(detail) ? askAgain : undefined);
  useScreenEvent(named?.typeCarte?.id);

  const onBackPress = hideBackButton ? undefined : handleNavigationBackPress(navigation);

  const openAccount = ({
    numeroCompteTechnique,
    typeCarte,
  }: Pick<NamedCard, 'numeroCompteTechnique' | 'typeCarte'>) => {
    if (numeroCompteTechnique) {
      const { name, params: place } = atOperationsOf({ idTechnique: numeroCompteTechnique, typePrestation });
      trackClickHere('Compte', {
        typeCarte: customSlugify(typeCarte?.id),
      });
      // The customer may have come here from the result of a search.
      operationsStore.endSearch();
      navigation.navigate(name, place);
    }
  };

  return (
    <Page kind="with-header-background">
      <SharedStatusBar kind="connected" />
      <StyledReverseScrollView>
        {RemoteData.isSuccess(detail) ? (
          <SuccessCardDetail
            card={detail.value}
            onBackPress={onBackPress}
            pendingApplePassInfo={passes}
            onAccountPress={openAccount}
          />
        ) : RemoteData.isFailure(detail) ? (
          <FailureCardDetail onRefresh={askAgain} onBackPress={onBackPress} />
        ) : (
          <LoadingCardDetail carteNav={named} onBackPress={onBackPress} onAccountPress={openAccount} />
        )}
      </StyledReverseScrollView>
    </Page>
  );
});

/** Runs the latest callback when the customer leaves the screen. */
const useOnLeave = (leave?: () => void) => {
  const latest = useLatest(leave);
  useFocusEffect(useCallback(() => () => latest.current?.(), [latest]));
};

const useReloadOnFocus = (isReloaded: boolean) => {
  const { cardDetailStore, cardHubStore, plafondCardStore } = useStores();
  useArrival(
    useCallback(() => {
      if (isReloaded) {
        cardDetailStore.clear();
        cardHubStore.clear();
        plafondCardStore.clear();
      }
    }, [isReloaded, cardDetailStore, cardHubStore, plafondCardStore]),
  );
};

/**
 * Requests the ceilings together with the card. If they came later, they would push the content below them
 * down. Does nothing if the page may need another query for them, or none because the card must be activated
 * first. Returns a function that lets failed ceilings load again.
 */
const useCeilingsAhead = (card?: NamedCard) => {
  const { plafondCardStore } = useStores();
  const query = getServiceDetailParams(card);
  // Runs after every render, as `useFocusDataStore` does, so that cleared ceilings load again.
  useFocusEffect(() => {
    if (card?.aliasCarte && !card.caracURL && !remoteConfig.getBoolean('activation_carte_enabled')) {
      plafondCardStore.getData(query);
    }
  });
  return () => {
    const ceilings = plafondCardStore.peekData(query);
    if (ceilings && RemoteData.isFailure(ceilings)) {
      plafondCardStore.clearData(query);
    }
  };
};

const useScreenEvent = (typeId: string | undefined) =>
  useFocusEffect(
    useCallback(() => {
      if (typeId !== undefined) {
        void AnalyticsService.trackScreen(Screens.DetailsCarte, { typeCarte: customSlugify(typeId) });
      }
    }, [typeId]),
  );
