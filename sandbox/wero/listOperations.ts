import { toFrenchAmount } from '../transfers/parties';
import type { Customer } from '../world/Customer';
import type { World } from '../world/World';

/** What the bank's own page tells of a customer's payments and requests. */
export const listOperations = ({ transfers, demands }: World, customer: Customer) => [
  ...transfers
    .of(customer)
    .filter(({ isWero }) => isWero)
    .map(({ id, amount, to }) => ({
      id,
      kind: 'paiement',
      label: `Paiement à ${to.label} : ${toFrenchAmount(amount)}`,
    })),
  ...demands
    .filter((demand) => demand.customer === customer)
    .map(({ id, form }) => ({
      id,
      kind: 'demande',
      label: `Demande à ${form.an200_proxyValue ?? 'une personne scannée'} : ${toFrenchAmount(Number(form.an200_montant) * 100)}`,
    })),
];
