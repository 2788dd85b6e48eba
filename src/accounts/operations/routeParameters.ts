import type { Carte } from '@/accounts/prestation';
import type { Category } from '@/accounts/services';
import type { Operation } from './models';
import type { SourceOperation } from './records';

// All parameters are missing after a reload in a browser.

export type DetailParameters = {
  /** Full id, which ends with the id of the account. */
  idOpe?: string;
  idPrestaTech?: string;
  typePrestation?: string;
  /** Sent by the tag page. Its form is unknown. */
  notificationType?: unknown;
  tagsAdded?: unknown;
};

export type AggregateParameters = {
  operation?: Operation;
  operationType?: SourceOperation;
  currency?: string;
  typePrestation?: string;
  prestationIdTechnique?: string;
  /** Card whose purchases the aggregate contains. Missing if another row has opened the aggregate. */
  carte?: Carte;
};

export type CategoryParameters = {
  operation?: Operation;
  operationType?: SourceOperation;
  typePrestation?: string;
};

export type SubCategoryParameters = CategoryParameters & {
  /** Without it, the operation's own category applies. */
  categorySelected?: Category;
};

/** Props of a screen with these parameters. */
export type Given<Parameters> = { route: { params?: Parameters } };
