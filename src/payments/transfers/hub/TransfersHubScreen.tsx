/*
 * Shows the two groups of entries and decides what happens when one is pressed. A press is tracked
 * first, then checked against the right that the entry needs, and only then handed to the entry's
 * own `onPress`. Remote configuration decides whether the entry `limit_increase` is listed.
 */
import { useFocusEffect } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { Page, SharedStatusBar } from '@zq/components';
import { useCallback } from 'react';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { remoteConfig } from '@/shared/remote-config';
import { useStores } from '@/shared/store/access';
import { SECTION_VIREMENTS, SUIVI_BENEFICIAIRES, type HubEntry } from '../rules/hubEntries';
import { requireRight } from '../rules/requireRight';
import { TabSection } from './TabSection';

/** First page of the tab "Virements". Each visit drops the choices of an unfinished transfer. */
export const TransfersHubScreen = () => {
  const { vupriStore, tiersStore } = useStores();
  // `useCallback` keeps the effect the same from one render to the next. Without it, a render
  // during the visit would run both resets again.
  useFocusEffect(
    useCallback(() => {
      vupriStore.resetTransferWizard();
      tiersStore.forgetConfirmedDeletion();
    }, [vupriStore, tiersStore]),
  );

  const handleLinkPress = (link: HubEntry) => {
    trackClickHere('TransferHubLinkPress', { click_name_concatenation: customSlugify(link.texts.title) });
    const right = rights[link.id];
    // An entry that isn't in `rights` opens without a check. A refused one stops here, after its
    // press has been tracked.
    if (right && !requireRight(right)) {
      return;
    }
    if (link.id === 'vipon') {
      vupriStore.askForAccounts();
    }
    link.onPress();
  };

  const hasCeilings = remoteConfig.getBoolean('limit_increase_enabled');
  return (
    <Page kind="with-header-background">
      <SharedStatusBar kind="connected" />
      <TabSection
        onLinkPress={handleLinkPress}
        typesVirements={SECTION_VIREMENTS}
        suiviBeneficiaires={SUIVI_BENEFICIAIRES.filter(({ id }) => hasCeilings || id !== 'limit_increase')}
      />
    </Page>
  );
};

/** Rights that a customer needs to open an entry. */
const rights: Partial<Record<string, 'VII' | 'VIE'>> = { vipon: 'VII', viint: 'VIE' };
