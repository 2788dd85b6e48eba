/*
 * Chooses the description shown on each tile of transfer type. Each message function lists its
 * rules in order of priority and hands them to `choose`, which takes the first that holds or else
 * the default text. The order is therefore part of the behaviour: moving a rule changes which
 * reason the customer reads when several apply. `isInstantPaymentAllowed` serves twice, to decide
 * whether the beneficiary's bank is asked about and to interpret the answer.
 */
import {
  benefIsActifForIP,
  isBeneficiaireEligibleForVPR,
  isPrestationCAV,
  isPrestationSpecifique,
  isTransmitterEligibleForVPR,
} from '../rules/products';
import { AccountOwner, TransferType } from '../rules/types';
import {
  DefaultMsgVignette,
  MsgVignetteDeferred,
  MsgVignetteIp,
  MsgVignetteOrdinary,
  MsgVignettePermanenent,
} from '../rules/typeTiles';
import type { TransferAccounts, VupriAccount } from '../services/records';
import { isSpecificType } from '../store/transferType';

/** Accounts of a planned transfer, with what the bank offers for it at the moment. */
export type PlannedTransfer = {
  terms: TransferAccounts;
  emitter: VupriAccount | null;
  beneficiary: VupriAccount | null;
  type: TransferType;
  /** True if the customer can approve operations on this phone or, from a tablet, on a registered one. */
  isVigiloActive: boolean;
  /**
   * Has a meaning only if `isInstantPaymentAllowed` holds, because otherwise the bank isn't asked
   * about.
   */
  isBankReachable: boolean;
};

/** Returns the text of the first rule that holds. */
const choose = (rules: readonly [holds: boolean, text: string][], otherwise: string): string =>
  rules.find(([holds]) => holds)?.[1] ?? otherwise;

/**
 * True if the customer holds both accounts, which makes a transfer immediate. False for products that take
 * longer anyway.
 */
export const isAccountOwner = (
  emitterRole: string | null | undefined,
  beneficiaryRole: string | null | undefined,
  type: TransferType,
): boolean =>
  emitterRole === AccountOwner.TITU &&
  beneficiaryRole === AccountOwner.TITU &&
  !isSpecificType(type) &&
  type !== TransferType.PEA;

export const manageMessageVignetteOrdinary = ({
  terms,
  emitter,
  beneficiary,
  type,
}: PlannedTransfer): string => {
  // Tells the direction once the type is known. With type PEP, a specific product on the
  // beneficiary's side gives the text for a transfer to the savings account, and any other product
  // there gives the text for one from it.
  const isTo = isPrestationSpecifique(beneficiary?.codeProduit, beneficiary?.codeSousProduit);
  const [isPep, isFluvia] = [type === TransferType.PEP, type === TransferType.FLUVIA];
  // The rule for the customer's own accounts can stand above those for PEP and FLUVIA without
  // hiding them, because `isAccountOwner` is false for both types. The general rule for each type
  // has to follow its narrower `isTo` rule, or the narrower one would never be reached.
  return choose(
    [
      [!terms.sctIsAuthorized, MsgVignetteOrdinary.MSG_VIR_CLASSIC_NOT_AVAILABLE_IS],
      [
        isAccountOwner(emitter?.groupeRole, beneficiary?.groupeRole, type),
        MsgVignetteOrdinary.MSG_VIR_FROM_PERSONAL_TO_PERSONAL,
      ],
      [isPep && isTo, MsgVignetteOrdinary.MSG_VIR_TO_SAVINGS_ACCOUNT],
      [isPep, MsgVignetteOrdinary.MSG_VIR_FROM_SAVINGS_ACCOUNT],
      [isFluvia && isTo, MsgVignetteOrdinary.MSG_VIR_TO_FLUVIA_ACCOUNT],
      [isFluvia, MsgVignetteOrdinary.MSG_VIR_FROM_FLUVIA__ACCOUNT],
    ],
    DefaultMsgVignette.CLASSIC_DESCRPTION_TRANSFER,
  );
};

/**
 * For two accounts of the customer with type PEP, `isAccountOwner` is false, so the default text
 * appears and promises no immediate execution.
 */
export const manageMessageVignetteDeferred = ({
  terms,
  emitter,
  beneficiary,
  type,
}: PlannedTransfer): string =>
  choose(
    [
      [!terms.sctIsAuthorized, MsgVignetteDeferred.MSG_VIR_DEFERRED_NOT_AVAILABLE_IS],
      [
        isAccountOwner(emitter?.groupeRole, beneficiary?.groupeRole, type),
        MsgVignetteDeferred.MSG_VIR_FROM_PERSONAL_TO_PERSONAL,
      ],
    ],
    DefaultMsgVignette.DEFERRED_TRANSFER,
  );

/**
 * Accepts null terms, because the screen calls the check before the accounts are loaded.
 */
type InstantTransfer = Pick<PlannedTransfer, 'emitter' | 'beneficiary' | 'isVigiloActive'> & {
  terms: TransferAccounts | null;
};

/**
 * True if nothing rules out an instant transfer so far. Only then does the application ask whether the
 * beneficiary's bank can be reached.
 */
export const isInstantPaymentAllowed = ({
  terms,
  emitter,
  beneficiary,
  isVigiloActive,
}: InstantTransfer): boolean =>
  terms?.elligibleIP === true &&
  beneficiary?.indicateurICB === true &&
  isVigiloActive &&
  !!terms.instantPaymentIsAuthorized &&
  isPrestationCAV(emitter?.codeProduit);

export const manageMessageVignetteIP = (transfer: PlannedTransfer): string => {
  const { terms, emitter, beneficiary, isVigiloActive, isBankReachable } = transfer;
  // Without both accounts no reason can be given yet, so the text is empty.
  if (!emitter || !beneficiary) {
    return '';
  }
  // Null and false differ here. With `indicateurICB` true, a null `elligibleIP` gives the message
  // about a temporary problem, and false gives the one about eligibility. If `indicateurICB` is
  // false, neither rule applies and the later ones decide.
  const isRefused = !!beneficiary.indicateurICB && terms.elligibleIP !== true;
  // An `isBankReachable` of false can also mean that nobody asked, so the rule about the bank
  // checks `isInstantPaymentAllowed` as well. At that point the earlier rules have failed, and the
  // check comes down to `indicateurICB` being true.
  return choose(
    [
      [isRefused && terms.elligibleIP === null, MsgVignetteIp.MSG_VIR_IP_TEMPORARILY_UNAVAILABLE],
      [isRefused, MsgVignetteIp.MSG_VIR_IP_NOT_ELIGIBLE],
      [!isVigiloActive, MsgVignetteIp.MSG_VIR_IP_MUST_ACTIVATE_VIGILO],
      [!terms.instantPaymentIsAuthorized, MsgVignetteIp.MSG_VIR_IP_TEMPORARILY_UNAVAILABLE],
      [!isPrestationCAV(emitter.codeProduit), MsgVignetteIp.MSG_VIR_IP_AVAILABLE_ONLY_FOR_CURRENT_ACCOUNT],
      [
        isInstantPaymentAllowed(transfer) && !isBankReachable,
        MsgVignetteIp.MSG_VIR_IP_NOT_ALLOW_WITH_BENEFICIARY_BANK,
      ],
      [!benefIsActifForIP(beneficiary), MsgVignetteIp.MSG_VIR_IP_NOT_AVAILABLE_FOR_BENEFICIARY],
    ],
    DefaultMsgVignette.INSTANT_DESCRPTION_TRANSFER,
  );
};

export const manageMessageVignettePermanent = ({ terms, emitter, beneficiary }: PlannedTransfer): string => {
  const isFrom = isTransmitterEligibleForVPR(emitter?.codeProduit);
  const isTo = isBeneficiaireEligibleForVPR(
    beneficiary?.iban,
    beneficiary?.indicateurICB,
    beneficiary?.formatCompte,
    beneficiary?.codeProduit,
  );
  // Missing `viperData` counts as unavailable. The rule for both accounts comes before those for
  // one account, because each of these would also hold and would name only half of the problem.
  return choose(
    [
      [!terms.viperIsAuthorized, MsgVignettePermanenent.MSG_VIR_PERMANENT_NOT_AVAILABLE_IS],
      [!terms.viperData?.available, MsgVignettePermanenent.MSG_VIR_PERMANENT_NOT_AVAILABLE],
      [!isFrom && !isTo, MsgVignettePermanenent.MSG_EMITTER_BENEFICIARY_NOT_ELIGIBLES],
      [!isFrom, MsgVignettePermanenent.MSG_EMITTER_NOT_ELIGIBLE],
      [!isTo, MsgVignettePermanenent.MSG_BENEFICIARY_NOT_ELIGIBLE],
    ],
    DefaultMsgVignette.PERMANENT_DESCRIPTION_TRANSFER,
  );
};
