import { filterAccountByTerm } from '../rules/textFields';
import type { BeneficiaryRow } from '../services/beneficiaries';

/** Whoever stands in the list twice is found once. */
export const searchBeneficiaries = (all: BeneficiaryRow[] = [], term: string): BeneficiaryRow[] =>
  [...new Map(all.toReversed().map((row) => [row.encryptedId, row])).values()]
    .toReversed()
    .filter(({ labelToDisplay, nameOfBeneficiary, label, codeAccount, bic }) =>
      filterAccountByTerm(term, labelToDisplay, nameOfBeneficiary, label, codeAccount, bic),
    );
