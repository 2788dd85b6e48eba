import { toDecimal } from '@zq/components';
import { ENV } from '@zq/core';
import { remoteConfig } from '@/shared/remote-config';
import type { InfoCagnotteCashback, InfoTokenCashback } from './services';

const CAGNOTTE_DEBLOCABLE = 'Cagnotte déblocable dès 20€.';
const CAGNOTTE_DEBLOQUEE = 'Votre cagnotte est débloquée.';
const CAGNOTTE_TEXT = 'Votre cagnotte';
const VOIR_OFFRES_CASHBACK = 'Voir les offres Cashback';
const ENCAISSER_CAGNOTTE = 'Encaisser ma cagnotte';
const CAGNOTTE_DISPONIBLE_ACCESSIBILITE =
  "Votre cagnotte est disponible, vous pouvez l'encaisser dès maintenant.";

/** Amount in euros from which the kitty can be paid out, unless the bank allows any amount. */
export const PAYABLE_FROM = 20;

const isAnyAmountPayable = () => remoteConfig.getBoolean('get_cagnotte_cashback_enabled');

/** True if the partner's answer contains a kitty, and the customer hasn't left the service. */
export const isCagnotteUsable = (answer: InfoCagnotteCashback | null): answer is InfoCagnotteCashback =>
  answer?.CodeRetour === 'OK' && answer.CashBack?.[0]?.type === 'availableCashback' && !answer.ResiliatedDate;

/** Returns the amount of the kitty in euros, or 0 if the partner sends none. */
export const amountOf = ({ CashBack }: InfoCagnotteCashback): number =>
  toDecimal(CashBack?.[0]?.value ?? 0, 2);

export const pendingAmountOf = ({ CashBack }: InfoCagnotteCashback): number =>
  toDecimal(CashBack?.[1]?.value ?? 0, 2);

export const titleOf = (amount: number): string => {
  if (isAnyAmountPayable()) {
    return CAGNOTTE_TEXT;
  }
  return amount < PAYABLE_FROM ? CAGNOTTE_DEBLOCABLE : CAGNOTTE_DEBLOQUEE;
};

export const buttonLabelOf = (amount: number): string =>
  amount < (isAnyAmountPayable() ? 0.01 : PAYABLE_FROM) ? VOIR_OFFRES_CASHBACK : ENCAISSER_CAGNOTTE;

export const determineLibelleAccessibiliteJauge = (amount: number): string => {
  const missing = Math.round((PAYABLE_FROM - amount) * 100) / 100;
  return missing > 0
    ? `Plus que ${missing} € pour pouvoir encaisser votre cagnotte cashback.`
    : CAGNOTTE_DISPONIBLE_ACCESSIBILITE;
};

/**
 * Returns the partner's page for this kitty: the offers below `PAYABLE_FROM`, otherwise the payout. This
 * limit applies even if the bank allows any amount.
 */
export const determineUrlRedirectionWidget = (
  { cle }: InfoTokenCashback,
  cagnotte: InfoCagnotteCashback,
): string => {
  const page =
    amountOf(cagnotte) < PAYABLE_FROM
      ? ENV.urlRedirectionCashbackCagnotteInf20
      : ENV.urlRedirectionCashbackCagnotteSup20;
  return `${page}?jpzqbad=${cle ?? ''}`;
};
