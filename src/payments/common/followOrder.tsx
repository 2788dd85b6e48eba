import { isZoneNotPassed } from '@zq/authentication';
import { Modal, Paragraph, Wrapper, type ModalSettings } from '@zq/components';
import { Either, UnansweredError, createSessionCheck } from '@zq/core';
import type { ReactNode } from 'react';
import { withEuroSign, type WrittenAmount } from './amounts';
import { messageOf } from './messageOf';

export type Order<Answer> = {
  /** For example "Votre paiement de 12,5 € à ANNA K.". */
  name: string;
  participle: 'ajouté' | 'annulé' | 'arrêté' | 'envoyé' | 'envoyée' | 'modifié';
  /** List that shows what the bank has done, for example "vos opérations Wero". */
  list: string;
  /** Returns true while the customer is still at the step that has sent the order. */
  isAtStep: () => boolean;
  /**
   * Returns false once the same steps hold another order. A customer who leaves a slow step and opens it again
   * is on another screen, but can still be at this order.
   */
  isHeld?: () => boolean;
  /**
   * Runs if the bank has carried the order out. This and the next two only run if the customer is still at
   * the order.
   */
  done: (answer: Answer) => void;
  refused: (error: Error) => void;
  /**
   * Runs if the bank hasn't answered. It opens the list, and must leave nothing open that could send the
   * order again.
   */
  unanswered: (error: Error) => void;
  /**
   * Runs if the customer has left the order, and the bank has carried it out or may have done so. It closes
   * what could send the order again, but opens no other screen. It doesn't run if the steps hold another order.
   */
  forget: () => void;
};

/**
 * Shows the outcome of an order. A customer who is still at the order is led on. Otherwise a message names
 * the order, and the customer stays where they are. The same message shows if they haven't passed a security
 * zone, wherever they are. Without an outcome, nothing happens.
 */
export const followOrder = <Answer,>(
  outcome: Either<Error, Answer> | undefined,
  { name, participle, list, isAtStep, isHeld = () => true, done, refused, unanswered, forget }: Order<Answer>,
): void => {
  if (!outcome) {
    return;
  }
  const error = Either.isLeft(outcome) ? outcome.left : undefined;
  const isRefused = !!error && !(error instanceof UnansweredError);
  if (error && isZoneNotPassed(error)) {
    tell('error', `${name} n'a pas été ${participle}.`);
  } else if (isAtStep() && isHeld()) {
    if (Either.isRight(outcome)) {
      done(outcome.right);
    } else {
      (isRefused ? refused : unanswered)(outcome.left);
    }
  } else if (isRefused) {
    tell(
      'error',
      <>
        <Wrapper kind="small">
          <Paragraph centered>{`${name} n'a pas été ${participle}.`}</Paragraph>
        </Wrapper>
        {messageOf(error)}
      </>,
    );
  } else {
    if (isHeld()) {
      forget();
    }
    tell(
      'info',
      error
        ? `${name} a peut-être été ${participle}. Consultez ${list} avant de recommencer.`
        : `${name} a été ${participle}.`,
    );
  }
};

/** Returns a name such as "Votre virement de 12,50 € à Léa". Leaves out what the bank hasn't sent. */
export const nameTransfer = (amount?: WrittenAmount, payee?: string | null): string =>
  ['Votre virement', amount && `de ${withEuroSign(amount)}`, payee && `à ${payee}`].filter(Boolean).join(' ');

let told = 0;

/**
 * Shows a message that stays until the customer has read it. If anything else closes the message, it opens
 * again.
 */
const tell = (modalKind: 'info' | 'error', modalChildren: ReactNode): void => {
  const isCustomerThere = createSessionCheck();
  const message: ModalSettings = {
    uniqueID: `LateAnswer${told++}`,
    modalKind,
    modalProps: { isVisible: true },
    modalChildren,
    contentProps: { primaryButton: { text: 'J’ai compris' }, isCloseIconHidden: true },
    // Waits a moment: when a session expires, the messages close before `isCustomerThere` turns false.
    onDismiss: () => setTimeout(show),
  };
  const show = () => {
    if (isCustomerThere()) {
      Modal.show(message);
    }
  };
  show();
};
