import { filterAccountByTerm } from '../rules/textFields';
import type { BeneficiaryRow } from '../services/beneficiaries';

/** Returns the beneficiaries that match a search. If the list contains one twice, they appear once. */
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
