/*
 * Chooses what stands in the middle of the gauge from `contentState` alone, and passes the
 * navigation or the reload on to the part that needs it. The balance is the one case with state of
 * its own: `Amount` remembers whether it is visible, so any other state in between unmounts it and
 * it comes back hidden.
 */
import { Paragraph, RemoteCommonError } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/shared/navigation/routes';
import { GaugeContentState } from '../GaugeContentState';
import { Amount } from './Amount';
import { GaugeParametersButton } from './GaugeParametersButton';

type CentreViewProps = {
  contentState: GaugeContentState;
  /** Undefined if the balance is unknown, or if the customer doesn't want to see it. */
  balance?: { amount: number; currency: string };
  navigation: Navigation;
  idPrestaTech?: string | null;
  refreshData: () => unknown;
};

/** Content in the hollow of the gauge: the balance, a failure, or a button for the settings. */
export const CentreView = ({
  contentState,
  balance,
  navigation,
  idPrestaTech,
  refreshData,
}: CentreViewProps) => {
  // `LOADING` ends in the default branch and leaves the middle empty.
  switch (contentState) {
    case GaugeContentState.WITH_ERROR:
      return <Error onPressRefresh={refreshData} />;
    case GaugeContentState.DISABLED:
      return <Disabled navigation={navigation} />;
    case GaugeContentState.NOT_CONFIGURED:
      return <NotConfigured navigation={navigation} />;
    case GaugeContentState.CONFIGURED:
      // `CONFIGURED` doesn't guarantee a balance. Without one, nothing is drawn here, not even the
      // button with the eye.
      return balance && <Amount {...balance} navigation={navigation} idPrestaTech={idPrestaTech} />;
    default:
      return null;
  }
};

/**
 * Hides the global `Error` within this module, so `new Error()` can't be used here.
 */
const Error = ({ onPressRefresh }: { onPressRefresh: () => unknown }) => (
  <Centre>
    <RemoteCommonError
      message="Le chargement de la jauge a échoué"
      buttonKind="dark-outline"
      onPress={onPressRefresh}
    />
  </Centre>
);

const Disabled = ({ navigation }: { navigation: Navigation }) => (
  <Centre>
    <Paragraph kind="semiLink" centered>
      {"Votre Jauge\nn'est pas active"}
    </Paragraph>
    <GaugeParametersButton navigation={navigation} isJaugeConfigured={false} label="Activer" />
  </Centre>
);

const NotConfigured = ({ navigation }: { navigation: Navigation }) => (
  <Centre>
    <Paragraph kind="semiLink" centered>
      Consultez votre solde
    </Paragraph>
    <Paragraph kind="semiLink" centered>
      en un clin d’oeil !
    </Paragraph>
    <GaugeParametersButton navigation={navigation} isJaugeConfigured={false} label="Paramétrer" />
  </Centre>
);

const Centre = ({ children }: { children: ReactNode }) => <View style={styles.centre}>{children}</View>;

/**
 * Slightly narrower than the 200 points that the balance and its button may take between the ends
 * of the gauge.
 */
const styles = StyleSheet.create({ centre: { maxWidth: 190, alignItems: 'center' } });
