import { Modal, Paragraph, Wrapper, type ModalSettings } from '@zq/components';
import { Either, UnansweredError, rememberCustomer } from '@zq/core';
import type { ReactNode } from 'react';
import { messageOf } from './messageOf';

export type Order<Answer> = {
  /** "Votre paiement de 12,5 € à ANNA K." */
  name: string;
  participle: 'ajouté' | 'annulé' | 'arrêté' | 'envoyé' | 'envoyée' | 'modifié';
  /** Where to read what the bank has done: "vos opérations Wero". */
  list: string;
  /** Whether the customer still has before them what they ordered. */
  isAtStep: () => boolean;
  /** Only for who is at the step, as the next two: nothing is taken away from anybody else. */
  done: (answer: Answer) => void;
  refused: (error: Error) => void;
  /** Leads to what the bank has done: nothing may be left there to send again. */
  unanswered: (error: Error) => void;
  /** The customer has gone on, and it is done, or perhaps: whatever would send it again goes. It leads nowhere. */
  forget: () => void;
};

/**
 * What becomes of an order once the bank has answered. Who still has it before them is led on; anybody else reads which
 * one is meant, and keeps whatever they do by then. Without an outcome there is nothing to tell.
 */
export const followOrder = <Answer,>(
  outcome: Either<Error, Answer> | undefined,
  { name, participle, list, isAtStep, done, refused, unanswered, forget }: Order<Answer>,
): void => {
  if (!outcome) {
    return;
  }
  const error = Either.isLeft(outcome) ? outcome.left : undefined;
  const isRefused = !!error && !(error instanceof UnansweredError);
  if (isAtStep()) {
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
    forget();
    tell(
      'info',
      error
        ? `${name} a peut-être été ${participle}. Consultez ${list} avant de recommencer.`
        : `${name} a été ${participle}.`,
    );
  }
};

/** What the bank has not told is left out. */
export const nameTransfer = (amount?: string | null, payee?: string | null): string =>
  ['Votre virement', amount && `de ${amount.replace('EUR', '€')}`, payee && `à ${payee}`]
    .filter(Boolean)
    .join(' ');

let told = 0;

/** Each order has a message of its own, which stays until it is read: what closes it otherwise brings it back. */
const tell = (modalKind: 'info' | 'error', modalChildren: ReactNode): void => {
  const isCustomerThere = rememberCustomer();
  const message: ModalSettings = {
    uniqueID: `LateAnswer${told++}`,
    modalKind,
    modalProps: { isVisible: true },
    modalChildren,
    contentProps: { primaryButton: { text: 'J’ai compris' }, isCloseIconHidden: true },
    // The customer may be on their way out.
    onDismiss: () => setTimeout(show),
  };
  const show = () => {
    if (isCustomerThere()) {
      Modal.show(message);
    }
  };
  show();
};
