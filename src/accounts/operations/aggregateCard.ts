import type { Carte } from '@/accounts/prestation';
import type { OperationCourante } from './models';
import { getSplitedOpeInfos } from './operationRules';

/** Returns the card whose monthly debit this operation is, or undefined for other operations. */
export const findAggregateCard = (
  { operationsFillesByDate, cat, libelleComplet, idOpe }: OperationCourante,
  cartes?: readonly Carte[] | null,
): Carte | undefined => {
  if (operationsFillesByDate.length === 0 || cat?.lib !== 'Agregat') {
    return undefined;
  }
  const { prestationIdTechnique } = getSplitedOpeInfos(idOpe);
  // The bank can fill up a label with blanks.
  const label = libelleComplet?.trimEnd() ?? '';
  return cartes?.find(
    ({ idTechnique, numeroCompteFormate }) =>
      idTechnique === prestationIdTechnique && label.endsWith(`X${numeroCompteFormate}`),
  );
};

/** True if the account has a card whose payments at petrol stations appear as two operations for a while. */
export const isAccountHasCardLumerOrPindro = (cartes?: readonly Carte[] | null): boolean =>
  !!cartes?.some(({ id }) => /(329|371)$/.test(id ?? ''));
