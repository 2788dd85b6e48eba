import { customSlugify, useAnalyticsContext } from '@zq/analytics';
import { Deferred, Either, RemoteData, useIsMountedRef } from '@zq/core';
import { ErrorCode, OobSDKWrapper, OobSdkReturnCode, type OOBSDKResponse } from '@zq/oob-sdk';
import { crashlytics, useLatest } from '@zq/platform';
import { useEffect, useState } from 'react';
import { useErrorMessages, useErrorModal } from '../useErrorModal';
import { extract3DSMessagesService } from './contextBlocks';
import { useAcceptTransaction, useRefuseTransaction } from './decisions';
import { InterceptActionServiceReturnCode, useTransactionSignature } from './interceptAction';
import { showReactivation } from './showReactivation';
import type { TransactionInfo } from './transactionInfo';
import { useCaller, type ValidationRoute } from './useCaller';
import { useCodePanel } from './useCodePanel';
import { REFUSED, getInitialWarningMessage, isEnding } from './warnings';

type Decision = {
  route: ValidationRoute;
  data: RemoteData<TransactionInfo, OOBSDKResponse>;
  /** True until the customer has answered the warning of fraud that covers the operation. */
  isSuspicious: boolean;
};

/**
 * Carries out the customer's decision. For an approval, the secret code goes to the bank first, and then the
 * SDK accepts the operation.
 */
export const useDecision = ({ route, data, isSuspicious }: Decision) => {
  const { transactionId = '', startInAcceptState = false } = route.params ?? {};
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
  const [busyWith, setBusyWith] = useState<'acceptance' | 'refusal'>();
  const [isAccepting, setIsAccepting] = useState(false);
  const [isApproved, setIsApproved] = useState(false);
  const [refusal, setRefusal] = useState<string>();
  const warning = refusal ?? getInitialWarningMessage(operation);
  const isCodeAskedFor = isPanelOpen && !isSuspicious && !warning && !RemoteData.isFailure(data);
  const latest = useLatest({ operation, isCodeAskedFor });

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

  const accept = async (crypto: string, codsec: readonly string[]) => {
    if (busyWith) {
      return;
    }
    trackClick.oobValiderCodeSecret(type);
    setBusyWith('acceptance');
    // The customer can type the code before the operation has loaded. If it then comes with a warning of
    // fraud, or if the customer has closed the keypad, this code must not approve it.
    const signedOperation = await loaded.promise;
    if (!signedOperation || !latest.current.isCodeAskedFor) {
      setBusyWith(undefined);
      return;
    }
    const signed = await sign(crypto, codsec, transactionId);
    if (!isMounted.current) {
      // The customer left before the SDK accepted, so nothing is approved.
      return;
    }
    const isSigned = Either.isRight(signed);
    setIsAccepting(isSigned);
    const isAccepted =
      isSigned && (await caller.whileAccepting(acceptTransaction(signedOperation.contextId)));
    setIsAccepting(false);
    setIsPanelOpen(false);
    setBusyWith(undefined);
    if (!isMounted.current) {
      return;
    }
    if (!isSigned) {
      explainRefusedCode(signed.left);
    } else if (isAccepted) {
      const { seaTemplateId, transactionType, contextHtml } = signedOperation;
      const templateHTML = extract3DSMessagesService(contextHtml)?.VALIDE;
      setIsApproved(caller.approve({ seaTemplateId, templateHTML, transactionType }));
    } else {
      showError({ errorCode: ErrorCode.OTHERS, onUserClose: caller.fail });
    }
  };

  const refuse = async () => {
    trackClick.oobTransactionRefuser(title);
    if (isPanelOpen || !operation || busyWith) {
      return;
    }
    setBusyWith('refusal');
    const code = await refuseTransaction(operation.contextId);
    setBusyWith(undefined);
    trackScreen.oobTransactionRefusee();
    if (code === OobSdkReturnCode.OK) {
      setRefusal(REFUSED);
      caller.refuse();
    } else {
      // The operation can still be approved. A customer who refuses a fraud must know that.
      setRefusal(toMessage(code));
      showError({ errorCode: code, onUserClose: caller.fail });
    }
  };

  useEffect(() => {
    if (RemoteData.isSuccess(data)) {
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
    isBusy: busyWith === 'acceptance',
    onValidate: (crypto, codsec) => void accept(crypto, codsec),
    onClose: () => setIsPanelOpen(false),
  });

  return {
    warning,
    busyWith,
    isApproved,
    /** True as soon as the decision is on its way, because a page can learn of it before this phone does. */
    isDecided: isAccepting || busyWith === 'refusal' || isEnding(warning),
    hasReported: caller.hasReported,
    accept: openPanel,
    refuse,
  };
};

const SIGN_IN = 'OOBA';
