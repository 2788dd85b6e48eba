/*
 * Shows the progress of the activation until `useActivationStatus` reports that it is done, then
 * the result. The end of the activation doesn't leave the step by itself: `onEnd` runs when the
 * customer presses "Continuer" on the result. Each of the two stages reports to analytics when the
 * screen has the focus, the step as a whole first and the success once the result is mounted.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import {
  Button,
  ButtonLabel,
  Icon,
  InfoBox,
  PageScrollView,
  Paragraph,
  ProgressBar,
  SpokenParagraph,
  Wrapper,
} from '@zq/components';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { CenteredContainer } from '../layout';
import { useVigiloTitle } from '../useVigiloTitle';
import { useActivationStatus } from './useActivationStatus';

/** Step that activates the phone, with its progress and its result. */
export const ActivatePass = ({ onEnd }: { onEnd: () => void }) => {
  const [done, percentage] = useActivationStatus();
  const { trackScreen } = useAnalyticsContext();

  // `useCallback` keeps the effect stable, otherwise each new percentage would report the step
  // again. `void` drops the result of the call, since a focus effect may return only a cleanup
  // function.
  useFocusEffect(useCallback(() => void trackScreen.oobActivationStep('4'), [trackScreen]));

  return done ? <ActivationResult onContinue={onEnd} /> : <ActivationRunning percentage={percentage} />;
};

/**
 * `percentage` runs on a scale of 100, while the bar takes a fraction: 45 is shown as "45 %" and
 * passed as 0.45.
 */
const ActivationRunning = ({ percentage }: { percentage: number }) => (
  <CenteredContainer>
    <Wrapper kind="regular">
      <SpokenParagraph kind="semi" centered>
        {`Votre ${useVigiloTitle()} est en cours d’activation.`}
      </SpokenParagraph>
    </Wrapper>
    <Wrapper kind="small">
      <Paragraph centered>{`${percentage} %`}</Paragraph>
    </Wrapper>
    <Wrapper kind="regular">
      <ProgressBar
        kind="medium"
        kindColor="neutral"
        progressBarValue={percentage / 100}
        accessibilityLabel="Activation"
      />
    </Wrapper>
    <Paragraph centered>Veuillez patienter quelques instants</Paragraph>
  </CenteredContainer>
);

/**
 * Must be mounted only when the activation is done, because mounting it on a focused screen
 * reports the success.
 */
const ActivationResult = ({ onContinue }: { onContinue: () => void }) => {
  const { trackScreen } = useAnalyticsContext();
  const vigiloTitle = useVigiloTitle();

  // Runs at each focus, so coming back to the screen while the result is shown reports the success
  // again.
  useFocusEffect(useCallback(() => void trackScreen.oobActivationSuccess(), [trackScreen]));

  return (
    <PageScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.result}>
      <Wrapper centered kind="large">
        <Icon name="ico_validation" size={72} />
      </Wrapper>
      <Wrapper kind="regular">
        <SpokenParagraph kind="semi" centered>
          {`Votre ${vigiloTitle} a bien été activé.`}
        </SpokenParagraph>
      </Wrapper>
      <Wrapper kind="large">
        <Paragraph centered>
          Vous pouvez dès maintenant utiliser votre périphérique pour valider vos opérations en ligne.
        </Paragraph>
      </Wrapper>
      <Wrapper kind="large">
        <InfoBox>{NOTIFICATIONS}</InfoBox>
      </Wrapper>
      <Wrapper centered>
        <Button kind="dark-outline" accessibilityLabel="Continuer" onPress={onContinue}>
          <ButtonLabel>Continuer</ButtonLabel>
        </Button>
      </Wrapper>
    </PageScrollView>
  );
};

const NOTIFICATIONS =
  'Pour recevoir des notifications lors des demandes de validation, pensez à accepter la réception des notifications «\u00A0Push\u00A0» dans l’onglet «\u00A0Autres\u00A0», puis dans « Gérer mes alertes\u00A0» de votre périphérique.\u00A0';

/**
 * `flexGrow: 1` makes short content fill the height, so that `justifyContent` can centre it, while
 * longer content can still grow and scroll.
 */
const styles = StyleSheet.create({
  result: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 8, paddingBottom: 16 },
});
