/*
 * Shows the characteristics of one product, or a loading or failure screen in their place. The
 * hook further down picks the one remote value that the page is waiting for and returns it with
 * the function that loads it. The page can therefore treat a failed account, failed operations and
 * failed characteristics alike, and its retry repeats just the step that failed.
 */
import { Page, PageScrollView } from '@zq/components';
import { RemoteData, useLoadOnFocus } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import {
  formatCharacteristics,
  type CharacteristicsPayload,
} from '@/accounts/characteristics/formatCharacteristics';
import { ItemCharacteristic, TileCharacteristic } from '@/accounts/characteristics/rows';
import { useAccount } from '@/accounts/useAccount';
import type { Routes, ScreenProps } from '@/shared/navigation/routes';
import { ScreenFailure } from '@/shared/navigation/ScreenFailure';
import { ScreenLoading } from '@/shared/navigation/ScreenLoading';
import { useActiveProduct } from './useActiveProduct';

/** Page with the characteristics of a product whose operations come from the bank's older back end. */
export const ABMCharacteristics = observer(({ route }: ScreenProps<typeof Routes.ABMCharacteristics>) => {
  const [characteristics, retry] = useABMCharacteristics(route.params?.idTechniquePourMobile);

  if (RemoteData.isFailure(characteristics)) {
    return <ScreenFailure onRetry={retry} />;
  }
  // Covers both a request under way and one that hasn't started, since failure is handled above.
  if (!RemoteData.isSuccess(characteristics)) {
    return <ScreenLoading />;
  }
  const sections = formatCharacteristics(characteristics.value as CharacteristicsPayload | null);
  return (
    <Page>
      <PageScrollView contentContainerStyle={styles.content}>
        {sections.map(
          (section, place) =>
            section && (
              // oxlint-disable-next-line react/no-array-index-key -- the bank may use a type twice
              <TileCharacteristic key={place} title={section.title}>
                {section.data.map(({ label, value }, index) => (
                  // oxlint-disable-next-line react/no-array-index-key -- two rows may be called the same
                  <ItemCharacteristic key={index} title={label} result={value} />
                ))}
              </TileCharacteristic>
            ),
        )}
      </PageScrollView>
    </Page>
  );
});

/**
 * Returns `[characteristics, retry]`. Loads what is missing in this order: the account, its operations, and
 * the characteristics, whose address comes with the operations.
 */
const useABMCharacteristics = (id?: string) => {
  const [account, reloadAccounts] = useAccount(id);
  const [store, isActive] = useActiveProduct(id);
  const { decryptedOperations: operations, decryptedCharacteristics: characteristics } = store;
  // Characteristics that are already there are enough, even if the operations are not. With
  // operations but no characteristics this is false, and `needed` becomes the characteristics.
  const areOperationsNeeded = !RemoteData.isSuccess(operations) && !RemoteData.isSuccess(characteristics);
  const needed = areOperationsNeeded ? operations : characteristics;
  const load = async () => {
    // Read when `load` runs, not when it is created, so a retry uses the product that is active by
    // then.
    const product = store.currentIdPrestationTechnique;
    if (!areOperationsNeeded) {
      await store.fetchCharacteristics();
    } else if (product) {
      await store.fetchOperationsDetail(product);
    }
  };

  // The store looks the product up among the accounts before it requests operations, so without
  // them the request would not be made.
  const isAccountNeeded = areOperationsNeeded && !RemoteData.isSuccess(account);
  useLoadOnFocus(needed, load, isActive && !isAccountNeeded);
  if (isAccountNeeded) {
    return [account, reloadAccounts] as const;
  }
  // Until the product is active, the store's data may belong to another one, so the page gets an
  // unloaded value and shows its loading screen.
  return [isActive ? needed : NOT_LOADED, load] as const;
};

const NOT_LOADED = RemoteData.initial();

const styles = StyleSheet.create({ content: { paddingVertical: 16, paddingHorizontal: 8 } });
