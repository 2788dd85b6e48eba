/*
 * Opens a dialog that asks the customer to confirm giving up, and passes the answer to the
 * caller's callbacks. The caller decides whether giving up is still possible, and the success
 * message depends on that decision.
 */
import {
  Button,
  ButtonLabel,
  Icon,
  Modal,
  Paragraph,
  ToastMessage,
  Wrapper,
  useModalContext,
} from '@zq/components';
import { BeneficiaryWording } from '../beneficiaries/wording';
import { ToastMessage as toastTexts } from '../rules/texts';

/**
 * The recap has a set of empty handlers with these same names, so a handler added here needs a
 * counterpart there.
 */
export type AbortEvents = {
  onClickAborting: () => void;
  onShowPopinAbort: () => void;
  onConfirmAborting: () => void;
  onCancelAborting: () => void;
};

type Answers = {
  /** Gives up the addition. Returns false if it is too late, because it is already on its way to the bank. */
  onValidate: () => boolean;
  /**
   * Serves both the cancel button and onUserClose, so closing the dialog without an answer counts
   * as cancelling.
   */
  onCancel: () => void;
  onShowPopin: () => void;
};

/** Asks whether the customer really wants to give up adding a beneficiary. */
export const showAbortConfirmation = ({ onValidate, onCancel, onShowPopin }: Answers): void =>
  Modal.show({
    uniqueID: 'PRI_AbortConfirmationModal',
    modalProps: { isVisible: true },
    modalKind: 'dialog',
    modalChildren: <AbortConfirmation onValidate={onValidate} onCancel={onCancel} />,
    onShowModal: onShowPopin,
    onUserClose: onCancel,
  });

/**
 * A component of its own, because useModalContext is a hook and has to be called while the content
 * of the modal renders.
 */
const AbortConfirmation = ({ onValidate, onCancel }: Omit<Answers, 'onShowPopin'>) => {
  const { closeModal } = useModalContext();

  const abort = () => {
    void closeModal();
    // The dialog closes in either case. If onValidate returns false, no message appears here,
    // since nothing was given up.
    if (onValidate()) {
      ToastMessage.show({
        type: 'success',
        position: 'top',
        text1: toastTexts.MSG_ADD_BENEFICIARY_CONFIRM_ABORT,
      });
    }
  };

  const cancel = () => {
    onCancel();
    void closeModal();
  };

  return (
    <Wrapper>
      <Wrapper kind="regular" centered>
        <Icon name="picto_info" size={56} />
      </Wrapper>
      <Wrapper kind="large">
        <Paragraph kind="semiLarge" centered>
          {BeneficiaryWording.ABORT_CONFIRMATION_MESSAGE}
        </Paragraph>
      </Wrapper>
      <Wrapper kind="regular" centered>
        <Button accessibilityLabel={BeneficiaryWording.ABORT_BUTTON} onPress={abort}>
          <ButtonLabel>{BeneficiaryWording.ABORT_BUTTON}</ButtonLabel>
        </Button>
      </Wrapper>
      <Wrapper centered>
        <Button kind="dark-outline" accessibilityLabel={BeneficiaryWording.CANCEL_BUTTON} onPress={cancel}>
          <ButtonLabel>{BeneficiaryWording.CANCEL_BUTTON}</ButtonLabel>
        </Button>
      </Wrapper>
    </Wrapper>
  );
};
