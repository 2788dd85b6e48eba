import { HeaderHeightContext } from '@react-navigation/elements';
import { AuthenticationQueueManager } from '@zq/authentication';
import { PageScrollView, Wrapper, type ModalSettings } from '@zq/components';
import {
  Either,
  isConsumedError,
  isIOS,
  useIsMountedRef,
  useKeyboardIsUp,
  useSDKContext,
  isSignInMissing,
  type ServerAnswer,
} from '@zq/core';
import { crashlytics } from '@zq/platform';
import { use, useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, type ScrollView } from 'react-native';
import { AbstractCsaError } from '../errors';
import { getModalParams } from '../getModalParams';
import { buildSendSignInCodeService, signInByCode } from '../services';
import { CsaHeader } from './CsaHeader';
import { CsaStep1 } from './CsaStep1';
import { CsaStep2 } from './CsaStep2';

type CsaAuthenticationStepsProps = {
  /** True for professional and corporate customers, who can't change their number here. */
  isProEnt?: boolean;
  serviceUrlPrefix: string;
  /** Aborts when the customer leaves the procedure. */
  signal?: AbortSignal;
  setModalSettings: (settings: ModalSettings) => void;
  telephoneSecu?: string;
  navigateToTelNonDeclare: () => void;
  /** Runs the check of the code, unless one is under way. */
  runSignIn: (signIn: () => Promise<void>) => Promise<void>;
  endAuthAndNavigateIfNeeded: (answer: ServerAnswer) => void | Promise<void>;
  /** Runs after every failure. Calls `tell` if the customer is still here and must read the error. */
  onFailure: (error: Error, tell: () => void) => void;
  isNewDevice: boolean;
};

/** Sign-in by SMS in two steps: the bank sends a code, and the customer types it. */
export const CsaAuthenticationSteps = ({
  isProEnt = false,
  serviceUrlPrefix,
  signal,
  setModalSettings,
  telephoneSecu,
  navigateToTelNonDeclare,
  runSignIn,
  endAuthAndNavigateIfNeeded,
  onFailure,
  isNewDevice,
}: CsaAuthenticationStepsProps) => {
  const { serviceBuilder } = useSDKContext();
  const [step, setStep] = useState<1 | 2>(1);
  const [code, setCode] = useState('');
  const [loading, setLoading] = useState(false);
  const column = useRef<ScrollView>(null);
  const isKeyboardUp = useKeyboardIsUp();
  const isMounted = useIsMountedRef();

  useEffect(() => {
    // On a low screen, the keyboard would otherwise cover the field and the button.
    if (isKeyboardUp && step === 2) {
      column.current?.scrollToEnd();
    }
  }, [isKeyboardUp, step]);

  const resetInitalState = () => {
    setStep(1);
    setCode('');
    setLoading(false);
  };

  const show = (error: Error, onModalHide?: () => void) => {
    // Once the customer has left, the error of their code must not appear over another screen.
    if (isMounted.current && !isConsumedError(error)) {
      setModalSettings(getModalParams(onModalHide)(error));
    }
  };

  const receiveCsa = async () => {
    setLoading(true);
    try {
      const send = buildSendSignInCodeService(serviceBuilder, serviceUrlPrefix);
      const outcome = await send({ csa_op: 'auth' }, { signal });
      if (Either.isRight(outcome)) {
        setStep(2);
      } else {
        const { left } = outcome;
        onFailure(left, () => show(left));
        record(outcome.left, 'Error when sending the CSA code: ', 'SendCSAError');
      }
    } catch (thrown) {
      record(thrown, 'Unexpected error when receiving the CSA code: ', 'receiveCsaCode');
    } finally {
      setLoading(false);
    }
  };

  const performCsaAuth = async () => {
    setLoading(true);
    try {
      const outcome = await signInByCode(code, serviceBuilder, serviceUrlPrefix, signal);
      if (Either.isRight(outcome)) {
        // The button shows progress until the next screen has replaced this one.
        await endAuthAndNavigateIfNeeded(outcome.right);
      } else {
        const { left } = outcome;
        const mustReset = left instanceof AbstractCsaError && left.mustResetCsaSteps();
        onFailure(left, () => show(left, mustReset ? resetInitalState : undefined));
        if (isConsumedError(left) && !isSignInMissing(left)) {
          // The answer got lost, and the transport has told the customer. The bank may have accepted the
          // code, so it may no longer be valid.
          resetInitalState();
        }
        record(outcome.left, 'Error when checking the CSA code: ', 'CheckCSAError');
      }
    } catch (thrown) {
      record(thrown, 'Error when validating the CSA code: ', 'performCsaAuth');
    } finally {
      setLoading(false);
    }
  };

  const changePhoneNumber = () => {
    AuthenticationQueueManager.clearRecovery();
    navigateToTelNonDeclare();
  };

  return (
    <KeyboardAvoidingView
      enabled={isIOS}
      behavior="padding"
      keyboardVerticalOffset={use(HeaderHeightContext) ?? 0}
      style={styles.page}
    >
      <PageScrollView
        ref={column}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.column}
      >
        <Wrapper kind="ultra">
          <CsaHeader isNewDevice={isNewDevice} />
        </Wrapper>
        {step === 1 ? (
          <CsaStep1
            telephoneSecu={telephoneSecu}
            onPressReceiveCode={receiveCsa}
            onPressChangePhoneNumber={changePhoneNumber}
            loading={loading}
            isProEnt={isProEnt}
          />
        ) : (
          <CsaStep2
            telephoneSecu={telephoneSecu}
            code={code}
            onChangeCode={setCode}
            onPressValidateCode={() => void runSignIn(performCsaAuth)}
            loading={loading}
            onChangePhoneNumber={changePhoneNumber}
            reSendCSA={receiveCsa}
            isProEnt={isProEnt}
          />
        )}
      </PageScrollView>
    </KeyboardAvoidingView>
  );
};

const record = (thrown: unknown, sentence: string, origin: string) =>
  crashlytics.recordError(
    thrown instanceof Error ? thrown : new Error(sentence + JSON.stringify(thrown)),
    `<CsaAuthenticationSteps/>: ${origin}`,
  );

const styles = StyleSheet.create({
  page: { flex: 1 },
  // On a tablet the column keeps the width of a phone.
  column: {
    flexGrow: 1,
    justifyContent: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    paddingHorizontal: 24,
    paddingVertical: 16,
  },
});
