import { randomBytes } from 'node:crypto';
import type { Operation } from '../vigilo/operations';
import type { Customer } from '../world/Customer';
import type { Day } from '../world/days';
import type { Order } from './Order';
import { seedOrders } from './seedOrders';

/** New transfer, or change of a permanent one, that the bank has checked. It waits for the signature. */
export type PreparedOrder = {
  customer: Customer;
  /**
   * Operation to sign, and its transaction token. The change of a permanent transfer is signed without them.
   */
  operation?: Operation;
  token?: string;
  /** Sensitivity of the signature. Instant transfers need 200, because nobody can call them back. */
  level: 50 | 200;
  carryOut: () => void;
};

export class Transfers {
  /** Each entry makes one of the next lists of orders leave out the permanent transfers. */
  readonly incompleteLists: true[] = [];
  /** True while the list of orders shows each new order one answer late. */
  isListLate = false;
  /** Days between the day asked for and the day on which the bank books a transfer. */
  bookingDelay = 0;
  private readonly unlisted = new Set<Order>();
  private readonly prepared = new Map<string, PreparedOrder>();
  private readonly orders = new Map<Customer, Order[]>();

  constructor(private readonly today: Day) {}

  /** Returns the customer's orders. A new order comes first. */
  of(customer: Customer): readonly Order[] {
    const known = this.orders.get(customer) ?? seedOrders(customer, this.today);
    this.orders.set(customer, known);
    return known;
  }

  findOrder(customer: Customer, id: string | null | undefined): Order | undefined {
    return this.of(customer).find((order) => order.id === id);
  }

  /** Returns the orders for an answer of the list. An order added while `isListLate` is missing once. */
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

  /** Keeps a checked order, and returns the id with which the customer signs and sends it. */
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

/** Returns a random id in Base64. It contains "+" and "/", so a request that doesn't encode it fails. */
export const newId = (): string =>
  Buffer.concat([Buffer.from([0xfb, 0xef, 0xff]), randomBytes(17)]).toString('base64');
