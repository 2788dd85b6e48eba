/*
 * Shows a fixed menu of transfer kinds and opens the list of the one pressed. For two of them the
 * press also starts loading the data from the shared stores before it navigates, so the request is
 * already on its way when the screen opens.
 */
import { customSlugify } from '@zq/analytics';
import { Page, PageScrollView, RegularTile, Wrapper, type IconName } from '@zq/components';
import { StyleSheet } from 'react-native';
import { openInTransfers } from '@/payments/common/navigation';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';

type Item = { icon: IconName; title: string; screen: RouteName };

/**
 * The title is the visible text, the React key and, as a slug, the name sent to analytics. It has
 * to be unique, and a new wording also changes the reported name.
 */
const items: Item[] = [
  { icon: 'ico_follow', title: 'Virements', screen: Routes.UnifiedTransfersFollow },
  { icon: 'ico_follow', title: 'Virement International', screen: Routes.SuiviVirementInternational },
  { icon: 'ico_follow', title: 'Virement PEL', screen: Routes.PelTransferTracking },
];

/** List of the kinds of transfers that a customer can follow. */
export const SuiviVirement = () => {
  const { ordersListVupriDataStore, pelHistoriqueDataStore } = useStores();

  const open = ({ title, screen }: Item) => {
    trackClickHere('VupriSuiviVirementButton', { item: customSlugify(title) });
    // Compares routes, not titles, so a new wording doesn't affect the loading. The international
    // list matches neither case and is opened without a load from here.
    if (screen === Routes.UnifiedTransfersFollow) {
      ordersListVupriDataStore.getData();
    } else if (screen === Routes.PelTransferTracking) {
      pelHistoriqueDataStore.getData();
    }
    openInTransfers(screen);
  };

  return (
    <Page>
      <PageScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {items.map((item) => (
          <Wrapper key={item.title} marginHorizontal>
            <RegularTile iconLeft={{ source: item.icon }} title={item.title} onPress={() => open(item)} />
          </Wrapper>
        ))}
      </PageScrollView>
    </Page>
  );
};

const styles = StyleSheet.create({ list: { paddingVertical: 16, gap: 12 } });
