import { Modal } from '@zq/components';
import { Either, ReactNavigationHelper, createSessionCheck, isSignInMissing } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { ZQDeviceInfo } from '@zq/platform';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { currentStepKey } from '@/shared/presence/useIsAtStep';
import type { CancellableTask } from './CancellableTask';
import { readPhoneState } from './readPhoneState';
import { rememberPlace } from './rememberPlace';
import { findTerminalName, type SignInfo, type SignInfoQuery } from './services';
import type { SignatureStore } from './SignatureStore';
import { ActionLevel } from './signing';

/** Proposal to activate an authenticator, for customers whose operation needs one. */
export type Enrolment = {
  /** Place from which the customer comes to the activation. By default, the name of the present screen. */
  provenance?: string;
  /**
   * Runs if the customer declines the activation, can't activate this device, or has given up the
   * sign-in that the check needs.
   */
  onCancelPress?: () => void;
  /**
   * Runs if the check fails, so that it stays unknown whether the customer can sign. Returns true if they
   * need no message, for example because the page in front of them stays.
   */
  onFailure?: () => boolean;
  /** Runs if the customer accepts. By default, the activation opens. */
  onSuccess?: () => void;
};

/**
 * Returns true if the customer can sign such an operation. If they can't, a message explains why, or proposes
 * to activate an authenticator.
 */
export const checkSignature = async (
  store: SignatureStore,
  task: CancellableTask,
  query: SignInfoQuery,
  enrolment: Enrolment,
): Promise<boolean> => {
  const isCustomerThere = createSessionCheck();
  const step = currentStepKey();
  const tellFailure = (reason = 'err_tech') => {
    if (isCustomerThere() && !enrolment.onFailure?.()) {
      store.showReason(reason);
    }
  };
  const ask = async (asked: SignInfoQuery): Promise<SignInfo | undefined> => {
    const answer = await task.wait(store.getSignInfo(asked, { isQuiet: true }));
    if (Either.isRight(answer)) {
      return answer.right.donnees;
    }
    if (isSignInMissing(answer.left)) {
      enrolment.onCancelPress?.();
    } else {
      tellFailure(answer.left.raison || undefined);
    }
    return undefined;
  };

  const info = await ask(query);
  if (!info) {
    return false;
  }
  const { sign_proc, unavailibility_reason } = info;
  if (sign_proc !== 'OOB') {
    if (unavailibility_reason) {
      // As after a refused signature, the bank may have withdrawn this phone.
      OobSDKWrapper.invalidateCache();
      store.showReason(unavailibility_reason);
    }
    return !unavailibility_reason;
  }
  const phone = await readPhoneState(task);
  if (phone === 'active') {
    return true;
  }
  if (phone === 'unknown') {
    tellFailure();
    return false;
  }
  if (!ZQDeviceInfo.IS_TABLET) {
    proposeActivation(store, enrolment);
    return false;
  }
  // A customer who uses a tablet approves on their registered phone.
  const terminalInfo = await ask({ action_level: ActionLevel.TRES_SENSIBLE });
  if (!terminalInfo) {
    return false;
  }
  if (findTerminalName(terminalInfo)) {
    return true;
  }
  if (currentStepKey() === step) {
    explainTablet(enrolment);
  } else {
    // The customer has left the step. This message, unlike the other panels, would
    // appear over the next screen.
    enrolment.onCancelPress?.();
  }
  return false;
};

const explainTablet = ({ onCancelPress }: Enrolment) =>
  Modal.show({
    uniqueID: 'VigiloNotOnTablette',
    modalKind: 'info',
    modalProps: { isVisible: true },
    modalChildren: "Veuillez activer le Vigilo sur un Smartphone pour continuer l'opération sur Tablette",
    contentProps: { primaryButton: { text: 'Fermer', onPress: onCancelPress } },
    onUserClose: onCancelPress,
  });

const proposeActivation = (
  { oobSignatureStore }: SignatureStore,
  { provenance, onCancelPress, onSuccess }: Enrolment,
) =>
  oobSignatureStore.showModal({
    title: 'Activation du Vigilo',
    message:
      'En activant le Vigilo, vous simplifiez la validation de vos transactions (achat par carte bancaire, ajout de compte externe, validation de transfert par SMS...).',
    onCancel: onCancelPress,
    onSuccess:
      onSuccess ??
      (() =>
        ReactNavigationHelper.navigate(OobRoutes.ENTRY, {
          provenance: provenance ?? ReactNavigationHelper.getCurrentRoute()?.name,
          onOobEnrollmentSuccess: rememberPlace(),
        })),
  });
