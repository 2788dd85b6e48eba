import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { ProfileAwareHeader } from '@/security/authentication/headers/ProfileAwareHeader';
import { Clicks } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import type { Navigation } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';
import { GaugeContentState, getGaugeContentState } from '../GaugeContentState';
import type { GaugeAmount } from '../records';
import { Gauge } from './Gauge';

/** Props of both layouts of the page. */
export type GaugeLayoutProps = {
  navigation: Navigation;
  isMultiProfileActivated: boolean;
  goToProfileList: () => void;
  gaugeProgressValue: number;
  soldeCav?: number;
  deviseCav?: string;
  encoursCompte?: GaugeAmount | null;
  encoursCarte?: GaugeAmount | null;
  contentState: GaugeContentState;
  isGaugeAmountVisible: boolean;
  fetchGaugeInfos: () => unknown;
  idPrestaTech?: string | null;
  handlePressNotifications: () => void;
  handleGoToAccounts: () => void;
  isSmallDevice: boolean;
  /** True while the bank checks whether the customer may see their accounts. */
  isLoading: boolean;
};

type HeaderAreaProps = Pick<GaugeLayoutProps, 'isMultiProfileActivated' | 'goToProfileList'> & {
  minHeight?: number;
  children: ReactNode;
};

/**
 * Top of the page. If several customers use the device, it shows the current profile instead of the usual
 * header.
 */
export const HeaderArea = ({
  isMultiProfileActivated,
  goToProfileList,
  minHeight,
  children,
}: HeaderAreaProps) => (
  <View style={{ minHeight }}>
    {/* Name of the page for screen readers. It doesn't enclose the header, because screen readers would then
        skip the header's content. */}
    <View accessible accessibilityRole={ROLE} accessibilityLabel="Page d'accueil" style={styles.name} />
    {isMultiProfileActivated ? (
      <ProfileAwareHeader titleMode="logo" onGoBack={goToProfileList} onOpenProfiles={reportProfiles} />
    ) : (
      children
    )}
  </View>
);

/** In a browser, only images and controls can have a name that isn't written on the page. */
const ROLE = Platform.OS === 'web' ? 'image' : 'text';

const reportProfiles = () => {
  const isConfigured = getGaugeContentState(rootStore().gaugeStore) === GaugeContentState.CONFIGURED;
  trackClickHere(Clicks.GaugeProfileLabel, {
    isGaugeConfigured: String(isConfigured),
  });
};

export const GaugeArea = (props: GaugeLayoutProps) => (
  <Gauge
    navigation={props.navigation}
    progressValue={props.gaugeProgressValue}
    solde={props.soldeCav}
    devise={props.deviseCav}
    encoursCompte={props.encoursCompte}
    encoursCarte={props.encoursCarte}
    contentState={props.contentState}
    isGaugeAmountVisible={props.isGaugeAmountVisible}
    refreshData={props.fetchGaugeInfos}
    idPrestaTech={props.idPrestaTech}
  />
);

const styles = StyleSheet.create({
  name: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
