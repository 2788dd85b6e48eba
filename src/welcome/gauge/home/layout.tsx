import { ReactNavigationHelper } from '@zq/core';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { ProfileAwareHeader } from '@/security/authentication/headers/ProfileAwareHeader';
import { AnalyticsService, Clicks } from '@/shared/analytics';
import type { Navigation } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';
import { GaugeContentState, getGaugeContentState } from '../GaugeContentState';
import type { GaugeAmount } from '../records';
import { Gauge } from './Gauge';

/** What the page hands to whichever layout it has. */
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
  fetchGaugeInfos: () => Promise<void>;
  idPrestaTech?: string | null;
  handlePressNotifications: () => void;
  handleGoToAccounts: () => void;
  isSmallDevice: boolean;
  /** The bank checks whether the customer may see their accounts. */
  isLoading: boolean;
};

type HeaderAreaProps = Pick<GaugeLayoutProps, 'isMultiProfileActivated' | 'goToProfileList'> & {
  minHeight?: number;
  children: ReactNode;
};

/** On a device that several customers use, whose page this is takes the place of the usual header. */
export const HeaderArea = ({
  isMultiProfileActivated,
  goToProfileList,
  minHeight,
  children,
}: HeaderAreaProps) => (
  <View style={{ minHeight }}>
    {/* Beside what the header holds, which screen readers would otherwise pass over. */}
    <View accessible accessibilityRole={ROLE} accessibilityLabel="Page d'accueil" style={styles.name} />
    {isMultiProfileActivated ? (
      <ProfileAwareHeader titleMode="logo" onGoBack={goToProfileList} onOpenProfiles={reportProfiles} />
    ) : (
      children
    )}
  </View>
);

/** A browser gives only images and controls a name that is not written. */
const ROLE = Platform.OS === 'web' ? 'image' : 'text';

const reportProfiles = () => {
  const isConfigured = getGaugeContentState(rootStore().gaugeStore) === GaugeContentState.CONFIGURED;
  void AnalyticsService.trackClick(Clicks.GaugeProfileLabel, ReactNavigationHelper.getCurrentRoute()?.name, {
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
