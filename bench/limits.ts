import type { Road, Roads } from './roads';

export const FIRST_BUTTON = 'Accéder à mes comptes';

/** What has run and what has come until the first screen can be used. */
export type Start = { modules: number; kilobytes: number };

export type Row = { what: string; measured: number; limit: number; detail?: string };

/** What depends on no machine, and must not grow with the features. */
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
 * How far what was drawn moves afterwards, at the worst of all times: not at all, but for letters that change with their
 * font, which a browser fetches when it first needs it. An alert that comes or goes above the accounts makes 0.13.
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
