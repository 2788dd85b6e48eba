import { Paragraph, Wrapper, showErrorModal, showInfoModal } from '@zq/components';
import { Either, UnansweredError } from '@zq/core';
import { messageOf } from './messageOf';

export type Deed = {
  /** "Votre paiement de 12,5 € à ANNA K." */
  name: string;
  participle: 'envoyé' | 'envoyée' | 'annulé' | 'arrêté' | 'modifié';
  /** Tells what the bank has done: "vos opérations Wero". */
  list: string;
};

/** Names what an answer is about: the customer has gone on since, and may be at the next one. */
export const tellOutcome = (outcome: Either<Error, unknown>, { name, participle, list }: Deed): void => {
  if (Either.isRight(outcome)) {
    showInfoModal({ message: `${name} a été ${participle}.`, primaryButton: UNDERSTOOD });
  } else if (outcome.left instanceof UnansweredError) {
    showInfoModal({
      message: `${name} a peut-être été ${participle}. Consultez ${list} avant de recommencer.`,
      primaryButton: UNDERSTOOD,
    });
  } else {
    showErrorModal({
      message: (
        <>
          <Wrapper kind="small">
            <Paragraph centered>{`${name} n'a pas été ${participle}.`}</Paragraph>
          </Wrapper>
          {messageOf(outcome.left)}
        </>
      ),
    });
  }
};

const UNDERSTOOD = { text: 'J’ai compris' };
