import type { Account } from '../accounts/Account';
import { ibanOf } from '../accounts/rib';
import type { Customer } from '../world/Customer';
import type { World } from '../world/World';
import type { Order } from './Order';
import type { Party } from './parties';

/**
 * Books a transfer that is due now, or plans it on the payer's account. Returns the order with its new
 * status.
 */
export const transferMoney = (world: World, order: Order, from: Party, to: Party): Order => {
  const isOwn = from.account !== undefined && to.account !== undefined;
  const isDue = order.day <= world.today && !order.schedule && (isOwn || order.type === 'INS');
  if (!isDue) {
    plan(from.account, order);
    return order;
  }
  from.account?.bookTransfer(world.today, -order.amount, `VIR ${order.to.label}`, order.reason);
  to.account?.bookTransfer(world.today, order.amount, `VIR ${order.from.label}`, order.reason);
  return { ...order, status: 'TRAITE' };
};

/** Changes an order, and its entry in the planned operations of the payer's account. */
export const changeOrder = (customer: Customer, order: Order, changes: Partial<Order>): void => {
  const wasPlanned = unplan(customer, order);
  Object.assign(order, changes);
  if (wasPlanned) {
    plan(payerOf(customer, order), order);
  }
};

/** Removes an order from the planned operations of the payer's account. Returns false if it wasn't there. */
export const unplan = (customer: Customer, order: Order): boolean => {
  const { day, amount, to } = order;
  const planned = payerOf(customer, order)?.planned ?? [];
  const place = planned.findIndex(
    (known) => known.day === day && known.amount === -amount && known.label === toPlannedLabel(to.label),
  );
  if (place >= 0) {
    planned.splice(place, 1);
  }
  return place >= 0;
};

const payerOf = ({ accounts }: Customer, { from }: Order) =>
  accounts.find((account) => ibanOf(account) === from.iban);

const toPlannedLabel = (beneficiary: string) => `VIR ${beneficiary}`.toUpperCase();

const plan = (account: Account | undefined, { day, amount, to }: Order) => {
  const planned = account?.planned ?? [];
  const later = planned.findIndex((known) => known.day > day);
  planned.splice(later < 0 ? planned.length : later, 0, {
    number: String(Math.max(91_000_000, ...planned.map(({ number }) => Number(number))) + 1),
    day,
    label: toPlannedLabel(to.label),
    amount: -amount,
    isTransfer: true,
  });
};
