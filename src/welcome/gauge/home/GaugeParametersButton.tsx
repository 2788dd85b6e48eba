/*
 * Offers a button to the settings of the gauge, and the function behind it for callers with a
 * control of their own. A press is first tracked and then opens the settings screen inside its
 * tab.
 */
import { Button, ButtonLabel } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { Clicks } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { inTab, openTarget } from '@/shared/navigation/inTab';
import { Routes, type Navigation } from '@/shared/navigation/routes';

type GaugeParametersButtonProps = {
  navigation: Navigation;
  /**
   * Selects which of two click events is tracked. It does not affect where the press leads.
   */
  fromCarousel?: boolean;
  isJaugeConfigured?: boolean;
  /**
   * The visible text. Screen readers get the fixed accessibility label instead, whatever is passed
   * here.
   */
  label: string;
};

export const GaugeParametersButton = ({
  navigation,
  fromCarousel = false,
  isJaugeConfigured,
  label,
}: GaugeParametersButtonProps) => (
  <View style={styles.space}>
    <Button
      size="small"
      kind="dark-outline"
      accessibilityLabel="Paramétrer l'affichage de la jauge"
      onPress={() => handleGoToGaugeSettings(navigation, fromCarousel, isJaugeConfigured)}
    >
      <ButtonLabel>{label}</ButtonLabel>
    </Button>
  </View>
);

/** Opens the settings of the gauge without a sign-in first. The requests of that screen ask for one. */
export const handleGoToGaugeSettings = (
  navigation: Navigation,
  fromCarousel: boolean,
  isJaugeConfigured?: boolean,
): void => {
  trackClickHere(fromCarousel ? Clicks.GaugeParameterFromCarousel : Clicks.GaugeParameter, {
    configurationPageJauge: String(isJaugeConfigured),
  });
  // Names the tab as well as the screen, because the settings lie inside Routes.Autres.
  openTarget(inTab(Routes.Autres, Routes.GaugeSettings), navigation);
};

const styles = StyleSheet.create({ space: { marginTop: 20, alignItems: 'center' } });
