import { CodeProduit, isPrestationSpecifique, isPrestationViponNonDifferable } from '../rules/products';
import { TransferType, TransferTypeChoice } from '../rules/types';
import type { VupriAccount } from '../services/records';

const typesByProduct: Partial<Record<string, TransferType>> = {
  [CodeProduit.PLAN_EPARGNE_POPULAIRE]: TransferType.PEP,
  [CodeProduit.AVANCE_PATRIMONIALE]: TransferType.DCS,
  [CodeProduit.FLUVIA]: TransferType.FLUVIA,
  [CodeProduit.COUVERTURE_SRD]: TransferType.SRD,
  [CodeProduit.CREDIT_FIDEVA_PROVISA]: TransferType.PROVISA,
  [CodeProduit.PEA_ESPECES]: TransferType.PEA,
};

type Product = Pick<VupriAccount, 'codeProduit' | 'codeSousProduit'>;

/**
 * Returns the bank's type for a transfer. The product of one of the two accounts can decide it. A product
 * that allows no deferred transfer has priority.
 */
export const typeOf = (
  choice: TransferTypeChoice | null,
  emitter: Product | null,
  beneficiary: Product | null,
): TransferType => {
  if (choice === TransferTypeChoice.INSTANT) {
    return TransferType.IP;
  }
  if (choice === TransferTypeChoice.PERMANENT) {
    return TransferType.VPR;
  }
  const accounts = [emitter, beneficiary];
  const deciding =
    accounts.find((account) => isPrestationViponNonDifferable(account?.codeProduit)) ??
    accounts.find((account) => isPrestationSpecifique(account?.codeProduit, account?.codeSousProduit));
  return typesByProduct[deciding?.codeProduit ?? ''] ?? TransferType.VIPON;
};

const SPECIFIC_TYPES: readonly TransferType[] = [
  TransferType.DCS,
  TransferType.PROVISA,
  TransferType.SRD,
  TransferType.PEP,
  TransferType.FLUVIA,
];

/** True for the types of transfer that can't be deferred and can't have a payment reference. */
export const isSpecificType = (type: TransferType): boolean => SPECIFIC_TYPES.includes(type);
