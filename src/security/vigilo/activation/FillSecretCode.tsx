/*
 * Leads through two phases on one page: asking for a code by SMS, then typing and sending it.
 * `requestCode` serves both the first request and a repeated one, and on Android it first tries to
 * listen for the message so that `takeCode` can fill the field. The state of `request` decides
 * which button is shown, while `codeSent` decides whether the field is there. An accepted code
 * moves to the next step, and a first request that fails ends in `startOver`.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import {
  ChangePhoneNumberModal,
  SmsCodeField,
  formatPhoneNumber,
  isCsaCodeValid as isSecretCodeValid,
  listenOtpSmsRetriever,
} from '@zq/authentication-csa';
import {
  Button,
  ButtonLabel,
  ImportantParagraph,
  KeyboardDismiss,
  Link,
  Paragraph,
  SpokenParagraph,
  Wrapper,
  useDimensions,
  useModalContext,
  type StepProps,
} from '@zq/components';
import { RemoteData, useIsMountedRef, useSDKContext, useSingleRun } from '@zq/core';
import { ErrorCode } from '@zq/oob-sdk';
import { inTime } from '@zq/platform';
import { useCallback, useRef, useState } from 'react';
import { Platform, type ScrollView } from 'react-native';
import { OobScreens } from '@/shared/navigation/packageRoutes';
import { remoteConfig } from '@/shared/remote-config';
import { useStores } from '@/shared/store/access';
import { useErrorModal } from '../useErrorModal';
import { startOver } from './startOver';
import { StepLayout } from './StepLayout';
import { usePushActivationCode } from './usePushActivationCode';
import { useSendActivationCode } from './useSendActivationCode';

/**
 * Longest wait for Android to listen for the SMS, in milliseconds. After that, the code is requested all the same.
 */
const PATIENCE_MS = 2_000;

/**
 * The parent does the cancelling and the change of number; this step only tracks the clicks before
 * calling it.
 */
type FillSecretCodeProps = StepProps & { onCancel: () => void; onChangePhoneNumber: () => void };

/** Step in which the customer requests an activation code by SMS, and types it. */
export const FillSecretCode = ({
  onCancel,
  onChangePhoneNumber,
  activeStep = 0,
  setActiveStep,
}: FillSecretCodeProps) => {
  const { appType } = useSDKContext();
  const { trackScreen, trackClick } = useAnalyticsContext();
  const { setModalSettings, closeModal } = useModalContext();
  const { isSmallDevice } = useDimensions();
  const showError = useErrorModal();
  const [request, send] = useSendActivationCode();
  const [push] = usePushActivationCode();
  // Never goes back to false while the step is mounted, so the field and the typed code stay
  // visible while another code is requested.
  const [codeSent, setCodeSent] = useState(false);
  const [code, setCode] = useState('');
  const [isPushing, setIsPushing] = useState(false);
  const isMounted = useIsMountedRef();
  const scroll = useRef<ScrollView>(null);

  const phoneNumber = formatPhoneNumber(useStores().oobEnrollment.phoneNumber);
  const isPrivate = appType === 'PRI';
  const isRequesting = RemoteData.isPending(request);
  // Name of the current phase for tracking, used by the controls that exist in both phases: the
  // cancel link and the link for another number.
  const page = codeSent ? 'saisie-code-activation' : 'envoi-code-activation';

  // The callback depends on `codeSent`, so the change of phase counts as a new view: '2' becomes
  // '3' without the customer leaving the page.
  useFocusEffect(
    useCallback(() => void trackScreen.oobActivationStep(codeSent ? '3' : '2'), [codeSent, trackScreen]),
  );

  // Takes text both from the keyboard and from the SMS retriever. The code is kept in capitals, so
  // "ab12cd" is stored and sent as "AB12CD".
  const takeCode = (text: string) => {
    setCode(text.toUpperCase());
    if (isSecretCodeValid(text)) {
      // A complete code brings the button at the bottom of the page into view.
      scroll.current?.scrollToEnd();
    }
  };

  const requestCode = async (resend: boolean) => {
    // Listening has to start before the request, or the SMS could arrive unheard. A refusal and
    // the end of the wait are both swallowed, so this can delay the request by at most
    // `PATIENCE_MS` but not prevent it.
    if (Platform.OS === 'android' && remoteConfig.getBoolean('autofill_otp_enabled')) {
      // If Google's services cancel this, the library never answers. Customers can still type the code.
      await inTime(listenOtpSmsRetriever(takeCode), PATIENCE_MS, 'The SMS retriever').catch(() => {});
    }
    return send(resend);
  };

  // `useSingleRun` covers the wait for the retriever as well, during which `request` is still
  // initial and `isRequesting` is false. Further presses in that time must not send a second code.
  const [receiveCode, isReceiving] = useSingleRun(async () => {
    trackClick.oobActivationCTA('recevoir-le-code-activation', 'envoi-code-activation');
    const isSent = await requestCode(false);
    if (isSent) {
      // Shows the field, and through `SpokenParagraph` also has the demand for the code read
      // aloud.
      setCodeSent(true);
    } else if (isSent === false && isMounted.current) {
      // Only a strict `false` counts as a failure; any other falsy answer stays silent. A step
      // that has been unmounted meanwhile shows no message either.
      showError({
        errorCode: ErrorCode.ERROR_TECHNICAL,
        onUserClose: () => void startOver(OobScreens.ACTIVATION_ERROR_MODAL),
      });
    }
  });

  const validateCode = async () => {
    trackClick.oobActivationCTA('valider', 'saisie-code-activation');
    // Set before the call, so that neither the button nor the keyboard can submit the same code
    // twice.
    setIsPushing(true);
    const isAccepted = await push(code);
    setIsPushing(false);
    // A refused code leaves the customer on this step with the text still in the field.
    if (isAccepted) {
      setActiveStep?.(activeStep + 1);
    }
  };

  const offerAnotherCode = () => {
    trackClick.oobActivationCTA('code-activation-non-recu', 'saisie-code-activation');
    setModalSettings({
      uniqueID: 'OOB_FillSecretCode',
      modalKind: 'info',
      modalProps: { isVisible: true },
      modalChildren: (
        <ChangePhoneNumberModal
          isProEnt={!isPrivate}
          phone={phoneNumber}
          reSendCA={() => {
            trackClick.oobActivationModalCTA('renvoyer-le-code');
            // Goes through `requestCode` again, so that Android listens anew for the second SMS.
            // While it is pending, the bottom button turns back into the loading one for receiving
            // a code.
            void requestCode(true);
          }}
          onChangePhoneNumber={() => {
            trackClick.oobActivationModalCTA('modifier-mon-numero');
            onChangePhoneNumber();
            closeModal();
          }}
        />
      ),
    });
    trackScreen.oobActivationNonRecu();
  };

  // The button and the submission from the keyboard share this rule. `isRequesting` matters for
  // the keyboard, because the field stays usable during a repeated request although the button for
  // validating is gone.
  const canValidate = codeSent && isSecretCodeValid(code) && !isRequesting && !isPushing;

  return (
    <KeyboardDismiss>
      <StepLayout
        ref={scroll}
        onCancel={() => {
          trackClick.oobActivationCTA('annuler', page);
          onCancel();
        }}
        button={
          RemoteData.isInitial(request) || isRequesting ? (
            <Button
              accessibilityLabel="Recevoir le code d'activation"
              disabled={isReceiving || isRequesting}
              loading={isReceiving || isRequesting}
              onPress={receiveCode}
            >
              <ButtonLabel>{"Recevoir le code d'activation"}</ButtonLabel>
            </Button>
          ) : (
            <Button
              accessibilityLabel="Valider le code d'activation"
              disabled={!canValidate}
              loading={isPushing}
              onPress={validateCode}
            >
              <ButtonLabel>Valider</ButtonLabel>
            </Button>
          )
        }
      >
        <Wrapper kind="regular">
          <SpokenParagraph>
            Vous allez recevoir un code d’activation sur votre numéro de téléphone déclaré en agence :
          </SpokenParagraph>
        </Wrapper>
        <Wrapper kind="regular">
          <ImportantParagraph kind="semi" centered>
            {phoneNumber}
          </ImportantParagraph>
        </Wrapper>
        <Wrapper kind={isSmallDevice ? 'regular' : 'large'}>
          {isPrivate ? (
            <Link
              centered
              onPress={() => {
                trackClick.oobActivationCTA('changement-numero-telephone', page);
                onChangePhoneNumber();
              }}
            >
              Vous avez changé de numéro de téléphone ?
            </Link>
          ) : (
            <Paragraph centered>
              Contactez votre conseiller pour modifier votre numéro de téléphone.
            </Paragraph>
          )}
        </Wrapper>
        {codeSent && (
          <>
            <Wrapper kind="regular">
              <SpokenParagraph kind="semi" centered>
                Veuillez saisir ce code à 6 caractères
              </SpokenParagraph>
            </Wrapper>
            <Wrapper kind="regular">
              <SmsCodeField
                label={isSmallDevice ? undefined : 'Code'}
                accessibilityLabel="Code d'activation"
                code={code}
                onChangeCode={takeCode}
                onSubmitCode={() => canValidate && void validateCode()}
              />
            </Wrapper>
            <Link centered onPress={offerAnotherCode}>
              Vous n’avez pas reçu de code d’activation ?
            </Link>
          </>
        )}
      </StepLayout>
    </KeyboardDismiss>
  );
};
