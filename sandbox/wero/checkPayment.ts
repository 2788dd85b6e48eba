/*
 * Turns the form of a payment into an order and hands it to `world.transfers.prepare`. No money
 * moves here: the bookings wait in `carryOut`, which keeps the accounts, code and amount found
 * during the check.
 */
import { ibanOf } from '../accounts/rib';
import { failure, success } from '../envelope';
import type { Order } from '../transfers/Order';
import { toFrenchAmount } from '../transfers/parties';
import { newId } from '../transfers/Transfers';
import type { Customer } from '../world/Customer';
import type { World } from '../world/World';
import { findByProxyId } from './people';
import { weroAccounts } from './weroAccounts';

/**
 * Checks a payment to a person whom Wero knows, or whose code was scanned, and prepares it for the signature.
 */
export const checkPayment = (world: World, customer: Customer, form: URLSearchParams) => {
  const account = weroAccounts(customer).find(
    ({ technicalId }) => technicalId === form.get('b64e200_idCompteEmetteur'),
  );
  const code = world.codes.find(form.get('an200_payeeShareId'));
  const person = findByProxyId(world, form.get('b64e200_idProxy'));
  // A scanned code takes precedence over a person. A person without a customer still has a name,
  // so the payment is possible without a payee account.
  const payee = code?.customer ?? person?.customer;
  const name = code?.customer.name ?? person?.name;
  // Rounding is needed because 19.99 * 100 gives 1998.9999999999998 instead of 1999. A missing
  // amount becomes 0 and text becomes NaN, and `!(amount > 0)` refuses both.
  const amount = Math.round(Number(form.get('an200_montant')) * 100);
  if (!account || !name || payee === customer || !(amount > 0)) {
    return failure('err_is', { action: 'Votre paiement n’est pas possible.' });
  }
  const paid = code?.account ?? (payee && weroAccounts(payee)[0]);
  const order: Order = {
    id: newId(),
    status: 'TRAITE',
    type: 'INS',
    isWero: true,
    amount,
    from: { label: account.terms.label, iban: ibanOf(account) },
    to: { label: name, iban: '' },
    reason: form.get('cl500_messageMotif') ?? '',
    reference: '',
    day: world.today,
  };
  const idVirement = world.transfers.prepare({
    customer,
    operation: {
      type: 'PAIEMENT_WERO',
      title: 'Paiement Wero',
      details: { Montant: toFrenchAmount(amount), Vers: name },
    },
    level: 200,
    carryOut: () => {
      account.bookTransfer(world.today, -amount, `WERO ${name}`, order.reason);
      paid?.bookTransfer(world.today, amount, `WERO ${customer.name}`, order.reason);
      // A code that requests an amount can be paid once, as `find` then stops returning it. One
      // without an amount stays usable.
      if (code?.amount !== undefined) {
        code.isPaid = true;
      }
      world.transfers.add(customer, order);
    },
  });
  return success({ idVirement, referencePaiementEncrypted: order.id });
};
