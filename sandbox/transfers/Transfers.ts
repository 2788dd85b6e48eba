import { randomBytes } from 'node:crypto';
import type { Operation } from '../vigilo/operations';
import type { Customer } from '../world/Customer';
import type { Day } from '../world/days';
import type { Order } from './Order';
import { seedOrders } from './seedOrders';

/** What a customer is about to order or to change: it is signed and saved once, under its own number. */
export type PreparedOrder = {
  customer: Customer;
  /** What the customer signs; the change of an order has none, and no token. */
  operation?: Operation;
  token?: string;
  /** Money that arrives within seconds can't be called back: 200 rather than 50. */
  level: 50 | 200;
  carryOut: () => void;
};

export class Transfers {
  /** The next lists of orders lack the permanent ones. */
  readonly incompleteLists: true[] = [];
  /** True while the list of orders shows each new order one answer late. */
  isListLate = false;
  /** Days between the day asked for and the day on which the bank books a transfer. */
  bookingDelay = 0;
  private readonly unlisted = new Set<Order>();
  private readonly prepared = new Map<string, PreparedOrder>();
  private readonly orders = new Map<Customer, Order[]>();

  constructor(private readonly today: Day) {}

  /** What the customer has ordered, newest first. */
  of(customer: Customer): readonly Order[] {
    const known = this.orders.get(customer) ?? seedOrders(customer, this.today);
    this.orders.set(customer, known);
    return known;
  }

  findOrder(customer: Customer, id: string | null | undefined): Order | undefined {
    return this.of(customer).find((order) => order.id === id);
  }

  /** Returns what the next answer of the list shows. */
  list(customer: Customer): Order[] {
    const listed = this.of(customer).filter((order) => !this.unlisted.has(order));
    this.unlisted.clear();
    return listed;
  }

  add(customer: Customer, order: Order): void {
    this.orders.set(customer, [order, ...this.of(customer)]);
    if (this.isListLate) {
      this.unlisted.add(order);
    }
  }

  /** Gives the number under which the customer goes on. */
  prepare(order: PreparedOrder): string {
    const id = newId();
    this.prepared.set(id, order);
    return id;
  }

  find(customer: Customer, id: string | null | undefined): PreparedOrder | undefined {
    const order = this.prepared.get(id ?? '');
    return order?.customer === customer ? order : undefined;
  }

  useUp(id: string): void {
    this.prepared.delete(id);
  }
}

/** In Base64, with characters that an address and a form have to encode. */
export const newId = (): string =>
  Buffer.concat([Buffer.from([0xfb, 0xef, 0xff]), randomBytes(17)]).toString('base64');
