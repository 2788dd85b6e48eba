import { filterAccountByTerm } from '../rules/textFields';
import type { BeneficiaryRow } from '../services/beneficiaries';

/** Whoever stands in the list twice is found once. */
export const searchBeneficiaries = (
  all: readonly BeneficiaryRow[] | null | undefined,
  term: string,
): BeneficiaryRow[] => {
  const met = new Set<string>();
  return (all ?? []).filter(({ encryptedId, labelToDisplay, nameOfBeneficiary, label, codeAccount, bic }) => {
    const isNew = !met.has(encryptedId);
    met.add(encryptedId);
    return isNew && filterAccountByTerm(term, labelToDisplay, nameOfBeneficiary, label, codeAccount, bic);
  });
};
