/*
 * Decides what a press on an operation opens. `targetOf` only chooses a function and navigates
 * nowhere, so a caller can tell beforehand whether a press has any effect; calling the result with
 * the operation and its context opens the screen.
 */
import { ReactNavigationHelper } from '@zq/core';
import type { Carte } from '@/accounts/prestation';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import type { Operation } from './models';
import { hasOperationsFilles } from './operationRules';
import type { SourceOperation } from './records';

/** Data that the detail screens need from the list. */
export type OperationContext = {
  currency: string;
  operationType: SourceOperation;
  typePrestation?: string;
  prestationIdTechnique?: string;
  carte?: Carte;
};

type Target = (operation: Operation, context: OperationContext) => void;

const targets = {
  aggregate: (operation, context) =>
    ReactNavigationHelper.navigate(Routes.DetailAgregation, { operation, ...context }),
  detail: ({ idOpe }, { typePrestation, prestationIdTechnique }) =>
    ReactNavigationHelper.navigate(Routes.OneOperationDetail, {
      idOpe,
      idPrestaTech: prestationIdTechnique,
      typePrestation,
    }),
  transfers: () => openInTab(Routes.Virements, Routes.UnifiedTransfersFollow),
  directDebits: () => openInTab(Routes.Autres, Routes.Prelevements),
} satisfies Record<string, Target>;

/** Returns what a press on an operation opens, or undefined if there is nothing more to show. */
export const targetOf = (operation: Operation): Target | undefined => {
  if (operation.kind === 'OperationCourante') {
    // The order matters: a categorisable aggregate opens its purchases, not its own details.
    return operation.agregat ? targets.aggregate : operation.categorisable ? targets.detail : undefined;
  }
  // Here `agregat` is copied from the record and can be true without any grouped operations, so
  // the sections are checked as well. Such a record falls through to transfers or direct debits.
  if (hasOperationsFilles(operation)) {
    return targets.aggregate;
  }
  return operation.isVirement ? targets.transfers : targets.directDebits;
};
