import { Either } from '@zq/core';
import { useEffect, useRef, useState } from 'react';
import { useStores } from '@/shared/store/access';
import { reachabilitiesVupriService } from '../services/services';

/**
 * Asks whether instant transfers reach the beneficiary's bank, once for each pair of accounts. Only the answer about
 * those that are chosen by now counts; without one, the bank is out of reach.
 */
export const useCheckTransferIpReachability = (
  isAllowed: boolean,
): [isRunning: boolean, isReachable: boolean] => {
  const { compteEmetteur, beneficiaire } = useStores().vupriStore;
  const [from, to] = [compteEmetteur?.codeBIC, beneficiaire?.codeBIC];
  const question = [from, to].join(' ');
  const isWanted = isAllowed && !!from && !!to;

  const newest = useRef('');
  const [answer, setAnswer] = useState({ question: '', isReachable: false });
  useEffect(() => {
    if (!isWanted || newest.current === question) {
      return;
    }
    newest.current = question;
    void reachabilitiesVupriService({ an200_bicEmetteur: from, an200_bicBeneficiaire: to }).then(
      (outcome) => {
        if (newest.current === question) {
          setAnswer({
            question,
            isReachable: Either.isRight(outcome) && outcome.right.donnees.atteignable,
          });
        }
      },
    );
  }, [isWanted, question, from, to]);

  const isAnswered = answer.question === question;
  return [isWanted && !isAnswered, isAnswered && answer.isReachable];
};
