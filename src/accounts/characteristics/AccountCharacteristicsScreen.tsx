/*
 * Loads the characteristics of an account and shows them as tiles of rows. The answer lives in
 * `operationsStore`, which also derives the recap from which `summaryOf` builds the tiles. As an
 * observer, the page renders again when the store changes, and moves from loading to either the
 * tiles or a failure with a retry.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Page, PageScrollView } from '@zq/components';
import { RemoteData, useLoadOnFocus } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { MessagesInfo } from '@/accounts/accountTexts';
import { AnalyticsService } from '@/shared/analytics';
import type { Routes, ScreenProps } from '@/shared/navigation/routes';
import { ScreenFailure } from '@/shared/navigation/ScreenFailure';
import { ScreenLoading } from '@/shared/navigation/ScreenLoading';
import { useStores } from '@/shared/store/access';
import {
  ItemCharacteristic,
  ItemCharacteristicWithInfo,
  TileCharacteristic,
  popinInfoCharacteristic,
} from './rows';
import { summaryOf, type Recap } from './summaries';

/** Page with the characteristics of an account. */
export const AccountCharacteristicsScreen = observer(
  ({ route }: ScreenProps<typeof Routes.AccountCharacteristic>) => {
    const { idTechnique = '', typePrestation, produit } = route.params ?? {};
    const { operationsStore } = useStores();
    const answer = operationsStore.remoteAccountCharacteristic;
    const recap = operationsStore.getEnrichDataRecap(produit, typePrestation);
    const load = () => operationsStore.fetchCharacteristicAccount(idTechnique);

    useLoadOnFocus(answer, load);
    // Clears the characteristics when the screen closes or shows another account, so that they load again the
    // next time.
    useEffect(() => operationsStore.resetAccountCharacteristic, [operationsStore, idTechnique]);
    // Runs on focus, and again if `recap` changes while the page has the focus. Without
    // `useCallback` it would run after every render and track the screen too often.
    useFocusEffect(
      useCallback(() => {
        // There is no recap while the page loads or after a failure, so neither is tracked as a
        // success.
        if (recap) {
          void AnalyticsService.trackScreen('AccountCharacteristicsSuccess');
        }
      }, [recap]),
    );

    // Must come before the test of `recap`, which is also missing during loading: in the other
    // order, the page would show a failure before the answer arrives.
    if (!RemoteData.isSettled(answer)) {
      return <ScreenLoading />;
    }
    // Covers a settled answer that gives no recap, whatever the reason. The retry uses the same
    // `load` as the focus.
    if (!recap) {
      return <ScreenFailure onRetry={load} />;
    }
    return (
      <Page>
        <PageScrollView contentContainerStyle={styles.content}>
          <RecapitulatifInfoParProduit
            dataRecapParProduit={recap}
            typeProduit={typePrestation}
            produit={produit}
          />
        </PageScrollView>
      </Page>
    );
  },
);

type SummaryProps = { dataRecapParProduit: Recap; typeProduit?: string; produit?: string };

/**
 * Titles serve as keys, so they must be unique among the tiles, and among the rows of a tile.
 * `info` is taken out of the row because it is the key of a text in `MessagesInfo`, not a property
 * of the row component.
 */
const RecapitulatifInfoParProduit = ({ dataRecapParProduit, typeProduit, produit }: SummaryProps) =>
  summaryOf(dataRecapParProduit, typeProduit, produit).map((tile) => (
    <TileCharacteristic key={tile.title} title={tile.title}>
      {tile.rows.map(({ info, ...row }) =>
        info ? (
          <ItemCharacteristicWithInfo
            key={row.title}
            {...row}
            onPress={() => popinInfoCharacteristic(MessagesInfo[info])}
          />
        ) : (
          <ItemCharacteristic key={row.title} {...row} />
        ),
      )}
    </TileCharacteristic>
  ));

const styles = StyleSheet.create({ content: { padding: 8 } });
