import { createHash } from 'node:crypto';
import type { CategoryKey } from '../operations/categories';
import {
  numbersOf,
  sumOf,
  type Cents,
  type Operation,
  type PlannedOperation,
  type Refund,
} from '../operations/Operation';
import type { Day } from '../world/days';
import type { Card } from './Card';

export type Family = 'PRET' | 'COMPTE_A_VUE' | 'COMPTE_EPARGNE' | 'EPARGNE_A_TERME' | 'EPARGNE_FINANCIERE';
export type Role = 'TITULAIRE' | 'MANDATAIRE' | 'REPRESENTATION' | 'CLUB_INVESTISSEMENT' | 'AUTRES_COMPTES';

export type AccountTerms = {
  family: Family;
  product: string;
  label: string;
  /** Branch code and account number, "01234 00012345678". */
  number: string;
  /** Balance when the sandbox starts. */
  balance: Cents;
  role?: Role;
  state?: 'AFFICHE' | 'INDISPONIBLE' | 'SUSPENDU';
  suspendedSince?: Day;
  closed?: boolean;
  joint?: boolean;
  /** True for a child's account that the parents manage. */
  isMinors?: boolean;
  ceiling?: Cents;
  productGroup?: string;
  lifeInsurance?: boolean;
  /** Page of the bank about the product, and the label of the button that leads there. */
  page?: { libelle: string; URL: string };
  /** True for a retirement plan that belongs to the contract before it in the list. */
  belongsToFormer?: boolean;
  cards?: Card[];
  planned?: PlannedOperation[];
  refunds?: Refund[];
  /** True if the operations have the categories of the bank's former table. */
  hasFormerCategories?: boolean;
  /**
   * True if the bank also sends the balance without the operations of today. Each list of accounts then creates
   * the history, so don't set this for an account with a long one.
   */
  hasBookedBalance?: boolean;
  /** Returns the operations booked so far, newest first. Runs when they are first needed. */
  history?: (terms: AccountTerms) => Operation[];
};

export class Account {
  balance: Cents;
  readonly role: Role;
  readonly id: string;
  readonly technicalId: string;
  readonly mobileId: string;
  readonly cards: Card[];
  readonly planned: PlannedOperation[];
  isAddedToWero = false;
  private booked: Operation[] | undefined;
  private readonly categoriesToCome = new Map<string, CategoryKey>();

  constructor(readonly terms: AccountTerms) {
    this.balance = terms.balance;
    this.role = terms.role ?? 'TITULAIRE';
    this.id = terms.number.replace(' ', '').padStart(32, '0');
    this.technicalId = opaqueId(terms.number);
    this.mobileId = opaqueId(`mobile ${terms.number}`);
    this.cards = terms.cards ?? [];
    this.planned = terms.planned ?? [];
  }

  /** Booked operations, newest first. */
  get operations(): readonly Operation[] {
    return (this.booked ??= this.terms.history?.(this.terms) ?? []);
  }

  /** Returns the sum of today's operations, which the balance includes before the bank books them. */
  inProgress(today: Day): Cents {
    return this.terms.hasBookedBalance ? sumOf(this.operations.filter(({ day }) => day === today)) : 0;
  }

  /** Puts all operations with this label into the category, from the customer's next session on. */
  categoriseLater(label: string, category: CategoryKey) {
    this.categoriesToCome.set(label, category);
  }

  beginSession() {
    for (const operation of this.categoriesToCome.size > 0 ? this.operations : []) {
      operation.category = this.categoriesToCome.get(operation.label) ?? operation.category;
    }
    this.categoriesToCome.clear();
  }

  /** Books a transfer of today. Its amount is negative if it leaves the account. */
  bookTransfer(day: Day, amount: Cents, label: string, reason = '') {
    this.book({
      day,
      label: label.toUpperCase(),
      fullLabel: `${label} ${reason}`.trim().toUpperCase(),
      amount,
      category: amount < 0 ? 'versCompte' : 'deCompte',
      pointed: false,
      tags: [],
    });
  }

  /** Books an operation of today. */
  book(operation: Omit<Operation, 'number'>) {
    const number = String(Number(this.operations[0]?.number ?? numbersOf(this.terms.number)) + 1);
    this.booked = [{ ...operation, number }, ...this.operations];
    this.balance += sumOf([operation]);
  }

  isNamed(technicalId: string) {
    return this.technicalId === technicalId || this.mobileId === technicalId;
  }
}

/** Returns an identifier with 28 characters. It can contain "+", "/" and "=", like those of the real bank. */
export const opaqueId = (text: string): string => createHash('sha1').update(text).digest('base64');
