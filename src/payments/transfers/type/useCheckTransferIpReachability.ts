import { Either } from '@zq/core';
import { useEffect, useRef, useState } from 'react';
import { useStores } from '@/shared/store/access';
import { reachabilitiesVupriService } from '../services/services';

/**
 * Returns `[isRunning, isReachable]` for the question whether instant transfers reach the beneficiary's bank.
 * The hook asks once for each pair of accounts, even if an account lacks its BIC. Only the answer for the
 * present pair counts, and a failed request counts as no.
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
