/*
 * Asks two questions at once, about the customer's approval method and about the wallet, and gives
 * true only if both answers are yes. The result is false until then, and stays so off iOS, for a
 * card that isn't eligible or after a failed request.
 */
import { isIOS } from '@zq/core';
import { canAddPaymentPass } from '@zq/platform';
import { useEffect, useState } from 'react';
import { hasVigiloActivated } from '@/security/signature/terminals';
import { useStores } from '@/shared/store/access';
import type { Card } from '../model';

/** True if the phone's wallet accepts the card and the customer can approve payments. */
export const useIsApplePayEligible = (card: Card): boolean => {
  const { signatureStore } = useStores();
  const [isEligible, setIsEligible] = useState(false);
  const { eligibilites, numeroCarteLastDigits, typeCarte, embossage, aliasCarte } = card;
  const wallet = eligibilites?.wallet;
  const isOffered = isIOS && wallet?.eligible === true;
  const idCarteWallet = wallet?.devices?.[0]?.idCarteWallet ?? null;
  const { libelle } = typeCarte;

  useEffect(() => {
    let isWanted = true;
    const ask = async () => {
      const answers = await Promise.all([
        hasVigiloActivated(signatureStore),
        canAddPaymentPass({ idCarteWallet, numeroCarteLastDigits, libelle, embossage, aliasCarte }),
      ]);
      if (isWanted) {
        setIsEligible(answers.every(Boolean));
      }
    };
    if (isOffered) {
      ask().catch(() => {});
    }
    return () => {
      // Runs when an input changes or the component goes away. A late answer about the previous
      // card is then ignored, and its result doesn't remain while the new request runs.
      isWanted = false;
      setIsEligible(false);
    };
  }, [isOffered, idCarteWallet, numeroCarteLastDigits, libelle, embossage, aliasCarte, signatureStore]);

  return isEligible;
};
