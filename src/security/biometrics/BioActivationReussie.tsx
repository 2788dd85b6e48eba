import { useFocusEffect } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  Icon,
  Page,
  PageScrollView,
  SharedStatusBar,
  Title,
} from '@zq/components';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { Outcome } from '@/shared/navigation/Outcome';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { useHardwareBackInFront } from '@/shared/navigation/useHardwareBack';
import { leaveActivation } from './leaveActivation';
import { useBiometricType } from './useBiometricType';

/** Confirmation that the customer can now sign in by finger or face. */
export const BioActivationReussie = ({
  route,
  navigation,
}: ScreenProps<'BIOSDK/BIOMETRIC_ACTIVATION_SUCCESS'>) => {
  const { name, params } = route.params?.homeNavigationPayload ?? { name: Routes.MainAppSection };
  const [{ type }] = useBiometricType({ inSentence: true });
  const { trackScreen, trackClick } = useAnalyticsContext();

  useFocusEffect(useCallback(() => void trackScreen.bioActivationConfirmee(), [trackScreen]));

  useHardwareBackInFront(() => leaveActivation());

  const returnHome = () => {
    navigation.navigate(name, params);
    trackClick.bioActivationConfirmeeBack();
  };

  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <PageScrollView contentContainerStyle={styles.content}>
        <Icon name="ico_messageValidationIcon" size={50} />
        <Outcome style={styles.outcome}>
          <Title kind="semi" centered>
            {`La connexion par ${type} a bien été activée sur votre terminal.`}
          </Title>
          <Title kind="semi" centered>
            {`Vous pouvez dès à présent utiliser ${type} pour vous connecter à z'Idade ZQ.`}
          </Title>
        </Outcome>
        <Button kind="dark" accessibilityLabel="Retour à l'accueil" onPress={returnHome}>
          <ButtonLabel>{"Retour à l'accueil"}</ButtonLabel>
        </Button>
      </PageScrollView>
    </Page>
  );
};

const styles = StyleSheet.create({
  outcome: { alignItems: 'center', gap: 24 },
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', padding: 24, gap: 24 },
});
