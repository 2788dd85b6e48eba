/*
 * Asks the customer to confirm sign-in by biometrics and passes the answer on. The screen holds no
 * state of its own: `acceptConditions` does the signing, storing and navigation, and its `loading`
 * flag disables both buttons, so no second answer can start while the first is in progress.
 * Refusing goes back and stores nothing here.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  JustifiedText,
  Page,
  PageScrollView,
  SharedStatusBar,
  TitleWithLine,
} from '@zq/components';
import { useCallback, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SignatureModal } from '@/security/signature/SignatureModal';
import { handleNavigationBackPress } from '@/shared/navigation/header';
import type { Navigation } from '@/shared/navigation/routes';
import { useAccepterConditionUtilisation } from './useAccepterConditionUtilisation';
import { useBiometricType } from './useBiometricType';

/** Screen on which the customer agrees to sign in by biometrics, and signs their consent. */
export const BioConditionsUtilisation = () => {
  const navigation = useNavigation<Navigation>();
  const [acceptConditions, loading] = useAccepterConditionUtilisation();
  // The form for use within a sentence carries its article where it has one, so the title reads
  // "Activation de la biométrie" or "Activation de Face ID".
  const [{ type }] = useBiometricType({ inSentence: true });
  const { trackScreen, trackClick } = useAnalyticsContext();

  // Records a view each time the screen gains focus, including a return from another screen.
  // `useCallback` keeps the effect from running again on every render, and `void` makes it return
  // undefined, because `useFocusEffect` takes a returned value as its cleanup.
  useFocusEffect(useCallback(() => void trackScreen.bioActivationDemande(), [trackScreen]));

  // `handleNavigationBackPress` returns the handler instead of going back itself, hence the second
  // pair of parentheses.
  const refuse = () => {
    handleNavigationBackPress(navigation)();
    trackClick.bioActivationRefuser();
  };
  // Doesn't wait for the signature: the click is recorded at once, whatever the outcome, and the
  // buttons follow `loading` meanwhile.
  const accept = () => {
    void acceptConditions();
    trackClick.bioActivationAccepter();
  };

  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <PageScrollView contentContainerStyle={styles.content}>
        <TitleWithLine kind="secondary">{`Activation de ${type}`}</TitleWithLine>
        <JustifiedText>
          Confirmez-vous l’activation de sécurité biométrique pour vous connecter à l’Appli ZQ depuis le
          terminal.
        </JustifiedText>
        <View style={styles.answers}>
          <Answer>
            <Button
              size="small"
              stretch
              kind="dark-outline"
              accessibilityLabel="Refuser"
              disabled={loading}
              onPress={refuse}
            >
              <ButtonLabel>Refuser</ButtonLabel>
            </Button>
          </Answer>
          <Answer>
            <Button
              size="small"
              stretch
              accessibilityLabel="Accepter"
              disabled={loading}
              loading={loading}
              onPress={accept}
            >
              <ButtonLabel>Accepter</ButtonLabel>
            </Button>
          </Answer>
        </View>
      </PageScrollView>
      <SignatureModal />
    </Page>
  );
};

/**
 * Gives both buttons the same width, whatever the length of their labels, because each wrapper
 * takes an equal share of the row.
 */
const Answer = ({ children }: { children: ReactNode }) => <View style={styles.answer}>{children}</View>;

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24, paddingVertical: 32, gap: 24 },
  answers: { flexDirection: 'row', gap: 16 },
  answer: { flex: 1 },
});
