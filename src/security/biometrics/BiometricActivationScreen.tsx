/*
 * Lets the customer switch biometrics on or off and shows the conditions below the switch. The
 * hooks hold the stored state and do the actual work, while `change` decides the order: prompt for
 * the Vigilo if it is missing, show "off" at once, then wait for `onToggle` and show its result.
 * The switch itself keeps no state, so it moves when `isBiometryActive` does.
 */
import { useAnalyticsContext } from '@zq/analytics';
import {
  BETWEEN_THE_BARS,
  JustifiedText,
  LineSeparator,
  Page,
  PageScrollView,
  SharedStatusBar,
  Title,
} from '@zq/components';
import { useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { BiometricSwitch } from './BiometricSwitch';
import { useBiometricAvailabilites } from './useBiometricAvailabilites';
import { useBiometricType } from './useBiometricType';
import { useToggleBiometric } from './useToggleBiometric';
import { VigiloPrompt } from './VigiloPrompt';

/** Screen with the switch for sign-in by biometrics, and its conditions. */
export const BiometricActivationScreen = ({ isVigiloActive }: { isVigiloActive: boolean }) => {
  const [isBiometryAvailable, , onToggle] = useBiometricAvailabilites();
  const [isBiometryActive, setIsBiometryActive] = useToggleBiometric();
  const [{ type, firstTimeRendering }] = useBiometricType({ inSentence: true });
  const [isPromptVisible, setIsPromptVisible] = useState(false);
  const { trackScreen } = useAnalyticsContext();

  // Waits until the device's recognition is known, then records the view with the current state,
  // and again after each change of that state. For an unknown kind of recognition nothing is
  // recorded.
  useEffect(() => {
    if (!firstTimeRendering) {
      trackScreen.bioAccueil(isBiometryActive);
    }
  }, [firstTimeRendering, isBiometryActive, trackScreen]);

  const change = async (isWanted: boolean) => {
    // Turning on from off without the Vigilo gives true. Turning off gives false, with or without
    // the Vigilo.
    const isVigiloMissing = isWanted && !isVigiloActive && !isBiometryActive;
    // Set in both cases, so a later change that needs no prompt also hides one that is still open.
    setIsPromptVisible(isVigiloMissing);
    if (isVigiloMissing) {
      trackScreen.bioActivationVigilo();
    }
    // Turning off shows before the wait below, so a slow or failing deletion on the phone doesn't
    // leave the switch on.
    if (!isWanted) {
      setIsBiometryActive(false);
    }
    const isDone = await onToggle(isWanted);
    // Turning on counts if `onToggle` reports success. With `isWanted` false the result is false
    // whatever it reports.
    setIsBiometryActive(isWanted && isDone);
  };

  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <PageScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <BiometricSwitch
          isBiometryAvailable={isBiometryAvailable}
          isBiometryActive={isBiometryActive}
          onValueChange={(isWanted) => void change(isWanted)}
        />
        <LineSeparator />
        <Title kind="semi" centered>{`Condition d’utilisation de ${type}`}</Title>
        <JustifiedText>{CONDITIONS}</JustifiedText>
      </PageScrollView>
      <VigiloPrompt type={type} isVisible={isPromptVisible} onClose={() => setIsPromptVisible(false)} />
    </Page>
  );
};

/**
 * The system's name is filled in once, when the module loads. The blank line in the template is
 * part of the text and separates its paragraphs.
 */
const CONDITIONS = `Si vous avez activé le Vigilo, vous pouvez également accéder au Service en permettant aux données biométriques enregistrées sur votre terminal de vous authentifier.

Soyez attentif dans la gestion et l’utilisation des empreintes biométriques enregistrées sur votre terminal, qui restent sous votre seule maîtrise et responsabilité. Nous vous rappelons que ZQ n’a pas accès aux empreintes biométriques enregistrées sur votre terminal, dont la gestion et l’utilisation doivent rester conformes aux règles d’utilisation du système d’exploitation ${Platform.OS === 'android' ? 'Android' : 'IOS'}. Vous pouvez désactiver ce mode d’authentification depuis cette page de paramétrage de votre Appli.`;

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24, paddingVertical: 16, gap: 16 },
});
