import { customSlugify, useAnalyticsContext } from '@zq/analytics';
import { Deferred, Either, RemoteData, useIsMountedRef } from '@zq/core';
import { ErrorCode, OobSDKWrapper, OobSdkReturnCode, type OOBSDKResponse } from '@zq/oob-sdk';
import { crashlytics, useLatest } from '@zq/platform';
import { useEffect, useRef, useState } from 'react';
import { isApprovalOpen } from '@/shared/presence/openApprovals';
import { useErrorMessages, useErrorModal } from '../useErrorModal';
import { extract3DSMessagesService } from './contextBlocks';
import { useAcceptTransaction, useRefuseTransaction } from './decisions';
import { InterceptActionServiceReturnCode, useTransactionSignature } from './interceptAction';
import { SIGN_IN, noteOperation, untilOrdersNamed } from './ordersAsked';
import { showReactivation } from './showReactivation';
import type { TransactionInfo } from './transactionInfo';
import { useCaller, type ValidationRoute } from './useCaller';
import { useCodePanel } from './useCodePanel';
import { getInitialWarningMessage } from './warnings';

type Decision = {
  route: ValidationRoute;
  data: RemoteData<TransactionInfo, OOBSDKResponse>;
  /** True until the customer has answered the warning of fraud that covers the operation. */
  isSuspicious: boolean;
};

/**
 * Step of a decision. While it is undefined, the customer can still decide. `signing` lasts until the bank has
 * accepted the secret code, `accepting` until the SDK has accepted the operation.
 */
type Step = 'signing' | 'accepting' | 'approved' | 'refusing' | 'refused';

/**
 * Carries out the customer's decision. For an approval, the secret code goes to the bank first, and then the
 * SDK accepts the operation.
 */
export const useDecision = ({ route, data, isSuspicious }: Decision) => {
  const { transactionId = '', startInAcceptState = false, onTransactionRefused } = route.params ?? {};
  const operation = RemoteData.getValue(data);
  const [title, type] = [operation?.transactionTitle, operation?.transactionType].map(customSlugify);

  const { trackScreen, trackClick } = useAnalyticsContext();
  const showError = useErrorModal();
  const toMessage = useErrorMessages();
  const isMounted = useIsMountedRef();
  const caller = useCaller(route);
  const sign = useTransactionSignature();
  const acceptTransaction = useAcceptTransaction();
  const refuseTransaction = useRefuseTransaction();

  const [isPanelOpen, setIsPanelOpen] = useState(startInAcceptState);
  const [step, setStep] = useState<Step>();
  const isBeingAccepted = step === 'signing' || step === 'accepting';
  const [failedRefusal, setFailedRefusal] = useState<string>();
  const status = step === 'refused' ? 'REFUSED' : operation?.transactionStatus;
  const ending = getInitialWarningMessage({ transactionStatus: status });
  const warning = failedRefusal ?? ending;
  const isCodeAskedFor = isPanelOpen && !isSuspicious && !warning && !RemoteData.isFailure(data);
  const hasCaller = onTransactionRefused !== undefined;
  const latest = useLatest({ operation, isCodeAskedFor, hasCaller });

  const openPanel = () => {
    trackClick.oobTransactionAccepter(title);
    setIsPanelOpen(true);
  };

  const explainRefusedCode = (code: string) => {
    switch (code) {
      case InterceptActionServiceReturnCode.KO_PIN_INCORRECT:
        return showError({ errorCode: ErrorCode.KO_PIN_INCORRECT, onUserClose: openPanel });
      case InterceptActionServiceReturnCode.KO_PIN_MAX_TRY_REACHED:
        // The bank has deactivated this phone. The cached profiles would keep the customer
        // from activating it again.
        OobSDKWrapper.invalidateCache();
        return showError({ errorCode: ErrorCode.KO_PIN_MAX_TRY_REACHED, onUserClose: showReactivation });
      case InterceptActionServiceReturnCode.KO_TIMEOUT:
        return showError({
          errorCode:
            latest.current.operation?.transactionType === SIGN_IN
              ? ErrorCode.AUTHENT_ERROR_TIMEOUT
              : ErrorCode.ERROR_TIMEOUT,
        });
      case InterceptActionServiceReturnCode.KO_TECHNICAL_ERROR:
        return showError({ errorCode: ErrorCode.OTHERS, onUserClose: caller.fail });
      default:
        return showError({ errorCode: ErrorCode.OTHERS });
    }
  };

  const [loaded] = useState(() => new Deferred<TransactionInfo | undefined>());

  /** Ends the wait of a code for the bank's answers to orders. */
  const endOfWait = useRef<Deferred<void>>(undefined);
  useEffect(() => {
    if (hasCaller || !isCodeAskedFor) {
      endOfWait.current?.resolve();
    }
  }, [hasCaller, isCodeAskedFor]);

  const signAndAccept = async (crypto: string, codsec: readonly string[]) => {
    if (step) {
      return;
    }
    trackClick.oobValiderCodeSecret(type);
    setStep('signing');
    // The customer can type the code before the operation has loaded. If it then comes with a warning of
    // fraud, or if the customer has closed the keypad, this code must not approve it.
    const signedOperation = await loaded.promise;
    if (!latest.current.hasCaller) {
      endOfWait.current = new Deferred();
      await Promise.race([endOfWait.current.promise, untilOrdersNamed(transactionId)]);
    }
    // The order can just have closed this screen, which is still mounted for a moment.
    const isOpen = isMounted.current && isApprovalOpen(transactionId);
    if (!signedOperation || !latest.current.isCodeAskedFor || !isOpen) {
      setStep(undefined);
      return;
    }
    const signed = await sign(crypto, codsec, transactionId);
    if (!isMounted.current) {
      // The customer left before the SDK accepted, so nothing is approved.
      return;
    }
    if (Either.isLeft(signed)) {
      setStep(undefined);
      setIsPanelOpen(false);
      explainRefusedCode(signed.left);
      return;
    }
    setStep('accepting');
    const isAccepted = await caller.whileAccepting(acceptTransaction(signedOperation.contextId));
    setIsPanelOpen(false);
    if (!isMounted.current) {
      return;
    }
    if (isAccepted) {
      const { seaTemplateId, transactionType, contextHtml } = signedOperation;
      const templateHTML = extract3DSMessagesService(contextHtml)?.VALIDE;
      const isStaying = caller.approve({ seaTemplateId, templateHTML, transactionType });
      setStep(isStaying ? 'approved' : undefined);
    } else {
      setStep(undefined);
      showError({ errorCode: ErrorCode.OTHERS, onUserClose: caller.fail });
    }
  };

  const refuse = async () => {
    trackClick.oobTransactionRefuser(title);
    if (isPanelOpen || !operation || step) {
      return;
    }
    setStep('refusing');
    const code = await refuseTransaction(operation.contextId);
    trackScreen.oobTransactionRefusee();
    if (code === OobSdkReturnCode.OK) {
      setStep('refused');
      caller.refuse();
    } else {
      setStep(undefined);
      // The operation can still be approved. A customer who refuses a fraud must know that.
      setFailedRefusal(toMessage(code));
      showError({ errorCode: code, onUserClose: caller.fail });
    }
  };

  useEffect(() => {
    if (RemoteData.isSuccess(data)) {
      noteOperation(data.value);
      loaded.resolve(data.value);
    } else if (RemoteData.isFailure(data)) {
      loaded.resolve(undefined);
      const { sdkReturnCode, sdkReturnLabel } = data.error;
      if (sdkReturnCode === OobSdkReturnCode.WARN_AUTH_REQUIRED) {
        caller.approveFirst(sdkReturnLabel);
        return;
      }
      crashlytics.recordError(
        new Error(`Transaction error - sdkReturnCode: ${sdkReturnCode}, sdkReturnLabel: ${sdkReturnLabel}`),
        'ValidateTransactionScreen#useEffect',
      );
      showError({ errorCode: sdkReturnCode, onUserClose: caller.fail });
    }
    // oxlint-disable-next-line react/exhaustive-deps -- once for each outcome
  }, [data]);

  useEffect(() => {
    if (isSuspicious) {
      setIsPanelOpen(false);
    }
  }, [isSuspicious]);

  useCodePanel({
    transactionId,
    transactionType: operation?.transactionType,
    isOpen: isCodeAskedFor,
    isBusy: isBeingAccepted,
    onValidate: (crypto, codsec) => void signAndAccept(crypto, codsec),
    onClose: () => setIsPanelOpen(false),
  });

  return {
    warning,
    isBeingAccepted,
    isBeingRefused: step === 'refusing',
    isApproved: step === 'approved',
    isRefused: status === 'REFUSED',
    /** True as soon as the decision is on its way, because a page can learn of it before this phone does. */
    isDecided: step === 'accepting' || step === 'refusing' || ending !== undefined,
    hasReported: caller.hasReported,
    accept: openPanel,
    refuse,
  };
};
