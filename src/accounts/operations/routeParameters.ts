import type { Carte } from '@/accounts/prestation';
import type { Category } from '@/accounts/services';
import type { Operation } from './models';
import type { SourceOperation } from './records';

// After a reload of the page in a browser none of this is there.

export type DetailParameters = {
  /** The full id, with the account's at its end. */
  idOpe?: string;
  idPrestaTech?: string;
  typePrestation?: string;
  /** From the tag page; nobody has checked them. */
  notificationType?: unknown;
  tagsAdded?: unknown;
};

export type AggregateParameters = {
  operation?: Operation;
  operationType?: SourceOperation;
  currency?: string;
  typePrestation?: string;
  prestationIdTechnique?: string;
  /** The card whose purchases the aggregate holds, when it is opened from the card's own row. */
  carte?: Carte;
};

export type CategoryParameters = {
  operation?: Operation;
  operationType?: SourceOperation;
  typePrestation?: string;
};

export type SubCategoryParameters = CategoryParameters & {
  /** The operation's own category when absent. */
  categorySelected?: Category;
};

/** What a screen is given, as far as its feature knows it. */
export type Given<Parameters> = { route: { params?: Parameters } };
