import { toFrenchAmount } from '../transfers/parties';
import type { Customer } from '../world/Customer';
import type { World } from '../world/World';

/** Returns a customer's payments and requests, as the bank's own page lists them. */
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
    .filter((demand) => [demand.customer, demand.payer].includes(customer))
    .map(({ id, form, ...demand }) => ({
      id,
      kind: 'demande',
      label: `Demande ${
        demand.customer === customer
          ? `à ${form.an200_proxyValue ?? 'une personne scannée'}`
          : `de ${demand.customer.name}`
      } : ${toFrenchAmount(Number(form.an200_montant) * 100)}`,
    })),
];
