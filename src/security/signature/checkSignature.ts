import { Modal } from '@zq/components';
import { Either, ReactNavigationHelper, rememberCustomer, wasHeldBack } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { ZQDeviceInfo } from '@zq/platform';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { stepInFront } from '@/shared/presence/useIsAtStep';
import type { Errand } from './Errand';
import { rememberPlace } from './rememberPlace';
import type { SignInfoQuery } from './services';
import type { SignatureStore } from './SignatureStore';
import { isTabletWithRemoteOobDeviceEnrolled } from './terminals';

/** What a customer is proposed whose operation needs an authenticator that they have not activated. */
export type Enrolment = {
  /** Tells the activation where the customer comes from. */
  provenance?: string;
  /** The customer does without it, or has given up the sign-in that the question called for. */
  onCancelPress?: () => void;
  /** The bank could not be asked: nobody knows whether the customer can sign. */
  onFailure?: () => void;
  /** In place of the activation. */
  onSuccess?: () => void;
};

export const checkSignature = async (
  store: SignatureStore,
  errand: Errand,
  query: SignInfoQuery,
  enrolment: Enrolment,
): Promise<boolean> => {
  const isCustomerThere = rememberCustomer();
  const step = stepInFront();
  const answer = await errand.wait(store.getSignInfo(query));
  if (Either.isLeft(answer)) {
    if (wasHeldBack(answer.left)) {
      enrolment.onCancelPress?.();
    } else if (isCustomerThere()) {
      store.showReason(answer.left.raison || 'err_tech');
      enrolment.onFailure?.();
    }
    return false;
  }
  const { sign_proc, unavailibility_reason } = answer.right.donnees;
  if (sign_proc !== 'OOB') {
    if (unavailibility_reason) {
      store.showReason(unavailibility_reason);
    }
    return !unavailibility_reason;
  }
  if (
    (await errand.wait(OobSDKWrapper.isCurrentProfileActivated())) ||
    (await errand.wait(isTabletWithRemoteOobDeviceEnrolled(store)))
  ) {
    return true;
  }
  if (!ZQDeviceInfo.IS_TABLET) {
    proposeActivation(store, enrolment);
  } else if (stepInFront() === step) {
    explainTablet(enrolment);
  } else {
    // Unlike the other panels this one would lie over whatever they have gone on to.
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
