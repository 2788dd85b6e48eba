import { Either } from '@zq/core';
import { useEffect, useRef, useState } from 'react';
import { useStores } from '@/shared/store/access';
import { reachabilitiesVupriService } from '../services/services';

/**
 * Asks the bank whether instant transfers reach the beneficiary's bank, once for each pair of accounts. An account can
 * lack its BIC: only the bank can tell then, too. Returns the answer about the accounts that are chosen now. A request
 * that fails counts as no.
 */
export const useCheckTransferIpReachability = (
  isAllowed: boolean,
): [isRunning: boolean, isReachable: boolean] => {
  const { compteEmetteur, beneficiaire } = useStores().vupriStore;
  const [from, to] = [compteEmetteur?.codeBIC, beneficiaire?.codeBIC];
  const question = [compteEmetteur?.id, beneficiaire?.id].join(' ');
  const isWanted = isAllowed && !!compteEmetteur && !!beneficiaire;

  const newest = useRef('');
  const [answer, setAnswer] = useState({ question: '', isReachable: false });
  useEffect(() => {
    if (!isWanted || newest.current === question) {
      return;
    }
    newest.current = question;
    void reachabilitiesVupriService({
      an200_bicEmetteur: from ?? undefined,
      an200_bicBeneficiaire: to ?? undefined,
    }).then((outcome) => {
      if (newest.current === question) {
        setAnswer({
          question,
          isReachable: Either.isRight(outcome) && outcome.right.donnees.atteignable,
        });
      }
    });
  }, [isWanted, question, from, to]);

  const isAnswered = answer.question === question;
  return [isWanted && !isAnswered, isAnswered && answer.isReachable];
};
