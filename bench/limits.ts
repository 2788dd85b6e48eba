import type { Road, Roads } from './roads';

export const FIRST_BUTTON = 'Accéder à mes comptes';

/** Modules that have run and kilobytes that have loaded until the first screen can be used. */
export type Start = { modules: number; kilobytes: number };

export type Row = { what: string; measured: number; limit: number; detail?: string };

/** Limits for values that are the same on every machine. They must not grow with new features. */
export const holdStart = ({ modules, kilobytes }: Start): Row[] => [
  { what: 'modules until the first screen can be used', measured: modules, limit: 545 },
  { what: 'kilobytes until the first screen can be used', measured: kilobytes, limit: 1_180 },
];

export const holdRoads = ({ toAccounts, toOperations }: Roads): Row[] => [
  { what: 'components drawn until the accounts are there', measured: toAccounts.drawn, limit: 850 },
  { what: 'components drawn until the operations are there', measured: toOperations.drawn, limit: 500 },
  { what: 'components drawn again until then', measured: toOperations.drawnAgain, limit: 700 },
  { what: 'work on styles for the accounts, in %', measured: shareOfStyles(toAccounts), limit: 10 },
  { what: 'work on styles for the operations, in %', measured: shareOfStyles(toOperations), limit: 10 },
];

/**
 * Limits how far parts of the screen move after they were drawn, in the worst of all runs. Nothing may move,
 * except letters whose font has just loaded. An alert that appears or disappears above the accounts would
 * make 0.13.
 */
export const holdMovements = (times: readonly Roads[]): Row[] => [
  holdMovement(
    'movements on the way to the accounts',
    times.map(({ toAccounts }) => toAccounts),
  ),
  holdMovement(
    'movements on the way to the operations',
    times.map(({ toOperations }) => toOperations),
  ),
];

const holdMovement = (what: string, times: readonly Road[]): Row => {
  const worst = times.reduce((one, other) => (lengthOf(other) > lengthOf(one) ? other : one));
  return {
    what,
    measured: lengthOf(worst),
    limit: 0.001,
    detail: worst.moved.map((each) => each.what).join(', '),
  };
};

const lengthOf = ({ moved }: Road) => moved.reduce((sum, { value }) => sum + value, 0);

const shareOfStyles = ({ work }: Road) => (100 * work.styles) / work.all;
