import type { Account } from '../accounts/Account';
import type { World } from '../world/World';
import type { Order } from './Order';
import type { Party } from './parties';

/** Books what is due at once and plans the rest; gives the order as it stands then. */
export const transferMoney = (world: World, order: Order, from: Party, to: Party): Order => {
  const isOwn = from.account !== undefined && to.account !== undefined;
  const isDue = order.day <= world.today && !order.schedule && (isOwn || order.type === 'INS');
  if (!isDue) {
    plan(from.account, order, -order.amount, `VIR ${order.to.label}`);
    return order;
  }
  book(world, from.account, order, -order.amount, `VIR ${order.to.label}`);
  book(world, to.account, order, order.amount, `VIR ${order.from.label}`);
  return { ...order, status: 'TRAITE' };
};

const book = (
  { today }: World,
  account: Account | undefined,
  { reason }: Order,
  amount: number,
  label: string,
) =>
  account?.book({
    day: today,
    label: label.toUpperCase(),
    fullLabel: `${label} ${reason}`.trim().toUpperCase(),
    amount,
    category: amount < 0 ? 'versCompte' : 'deCompte',
    pointed: false,
    tags: [],
  });

const plan = (account: Account | undefined, { day }: Order, amount: number, label: string) => {
  const planned = account?.planned ?? [];
  const later = planned.findIndex((known) => known.day > day);
  planned.splice(later < 0 ? planned.length : later, 0, {
    number: String(91_000_000 + planned.length),
    day,
    label: label.toUpperCase(),
    amount,
    isTransfer: true,
  });
};
