/*
 * Serves the lists of booked, future and refunded operations of an account, and changes which
 * operations are ticked. The handlers run after `signedIn` and `requestedAccount`, and read the
 * account from `c.var`. They choose the operations, and the functions of `records` give them their
 * final form. The only state kept here between requests is the number of operations left per
 * account, which the session holds for the batches. Ticking first looks up what was asked for,
 * then changes it, and last reports successes and failures separately.
 */
import type { Account } from '../accounts/Account';
import { requestedAccount } from '../accounts/requestedAccount';
import type { Session } from '../authentication/Sessions';
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { base64, flag, hasKeys, inBase64, json, number, optional, text } from '../requests/forms';
import { inOrder, where } from '../requests/rules';
import { addMonths, type Day } from '../world/days';
import type { Operation } from './Operation';
import { findOperation, point } from './pointing';
import { toBookedList, toFutureList, toPointingFailure, toRefundList } from './records';

const DATA = '/icd/cbo/data';

/**
 * The pattern refuses a slash, so the client has to send the bare number of an operation and not
 * the `idOpe` of the lists, which joins number, day and technical id with slashes.
 */
const wantedPoints = json(
  '[{"b64e200_idOperation":"123","an200_isPointee":true}]',
  (points: { b64e200_idOperation: string; an200_isPointee: boolean }[]) =>
    points.every(
      (point) =>
        hasKeys(point, 'b64e200_idOperation', 'an200_isPointee') &&
        /^[^/]+$/.test(point.b64e200_idOperation) &&
        typeof point.an200_isPointee === 'boolean',
    ),
);

/**
 * Each `takes` lists the fields of the route right after it, so the two have to be moved together.
 */
export const operationRoutes = bankRoutes()
  .takes(
    {
      b64e200_prestationIdTechnique: base64,
      an200_operationsSupplementaires: flag,
      cl200_libelleOperation: optional(text),
    },
    inOrder,
    where(
      ({ cl200_libelleOperation, an200_operationsSupplementaires }) =>
        cl200_libelleOperation === undefined || an200_operationsSupplementaires === 'false',
      '`cl200_libelleOperation` only if `an200_operationsSupplementaires` is "false"',
    ),
  )
  .get(`${DATA}/liste-operations-comptabilisees-intradays-authsec.json`, signedIn, requestedAccount, (c) => {
    const { world, session, account } = c.var;
    const label = c.req.query('cl200_libelleOperation');
    const more = c.req.query('an200_operationsSupplementaires') === 'true';
    // A search covers the last six months and ignores the batches. It leaves the stored count
    // alone, so a later request for more goes on where the last batch ended.
    const operations = label
      ? search(account, label, addMonths(world.today, -6))
      : nextBatch(session, account, more, world.operationsPerBatch);
    return c.json(success(toBookedList(account, operations, world.today)));
  })
  .takes(
    { b64e200_prestationIdTechnique: base64, cl200_libelleOperation: optional(text), n10_nbMois: number },
    inOrder,
  )
  .get(`${DATA}/liste-operations-authsec.json`, signedIn, requestedAccount, (c) => {
    const { world, account } = c.var;
    // Without `n10_nbMois`, the search goes back three months.
    const months = Number(c.req.query('n10_nbMois') ?? 3);
    const since = addMonths(world.today, -months);
    const operations = search(account, c.req.query('cl200_libelleOperation') ?? '', since);
    return c.json(success(toBookedList(account, operations, world.today)));
  })
  .takes({ b64e200_prestationIdTechnique: base64 })
  .get(
    `${DATA}/liste-operations-futures-sans-cdd-non-debitees-authsec.json`,
    signedIn,
    requestedAccount,
    (c) => c.json(success(toFutureList(c.var.account))),
  )
  .takes({ b64e200_prestationIdTechnique: base64 })
  .get(`${DATA}/liste-operations-regularisees-authsec.json`, signedIn, requestedAccount, (c) =>
    c.json(success(toRefundList(c.var.account))),
  )
  .takes({ b64e200_prestationIdTechnique: base64, b64e200_operationsPointage: inBase64(wantedPoints) })
  .post(`${DATA}/pointage-multiple-operation-compte-authsec.json`, signedIn, requestedAccount, async (c) => {
    const form = await readForm(c.req);
    const wanted = toWantedPoints(form.get('b64e200_operationsPointage') ?? '').map(
      ({ number, isPointed }) => ({
        operation: findOperation(c.var.account, number),
        isPointed,
      }),
    );
    // This has to come before the first call of `point`. A single unknown number refuses the whole
    // request while no tick has changed yet.
    if (wanted.length === 0 || wanted.some(({ operation }) => !operation)) {
      return c.json(failure('err_is'));
    }
    // The check above has already ruled out missing operations. The condition is repeated for the
    // type checker, which can't carry that result into the callback.
    const outcomes = wanted.flatMap(({ operation, isPointed }) =>
      operation ? [{ operation, isPointed, isDone: point(operation, isPointed) }] : [],
    );
    // `isPointed` is the state that was asked for, not the current one. An operation that should
    // have been ticked but wasn't therefore ends up in the list of the operations that aren't
    // ticked.
    const failed = (isPointed: boolean) =>
      outcomes
        .filter((outcome) => !outcome.isDone && outcome.isPointed === isPointed)
        .map(({ operation }) => toPointingFailure(operation));
    return c.json(
      success({
        operationsModifieesSucces: outcomes.flatMap(({ operation, isDone }) =>
          isDone ? [operation.number] : [],
        ),
        operationsModifieesNonPointeesEnEchec: failed(true),
        operationsModifieesPointeesEnEchec: failed(false),
      }),
    );
  });

type WantedPoint = { number: string; isPointed: boolean };

/**
 * Reads the list again from its encoded text, and renames the fields. Either the whole list is
 * read or nothing is: text that isn't JSON, JSON that isn't an array, or an item that is null
 * gives an empty list.
 */
const toWantedPoints = (base64: string): WantedPoint[] => {
  try {
    const items = JSON.parse(Buffer.from(base64, 'base64').toString()) as Record<string, unknown>[];
    return items.map(({ b64e200_idOperation, an200_isPointee }) => ({
      number: String(b64e200_idOperation),
      isPointed: an200_isPointee === true,
    }));
  } catch {
    // The route answers an empty list with a failure, so unreadable input doesn't need an error of
    // its own.
    return [];
  }
};

/**
 * Returns the next batch of older operations. The session stores how many are left, so that new operations
 * don't shift the batches.
 */
const nextBatch = (session: Session, account: Account, more: boolean, size: number): readonly Operation[] => {
  const { operations } = account;
  // With 50 operations and a size of 20, the first request returns 0 to 19 and stores 30. The next
  // starts at 50 - 30 = 20 and stores 10, and the third returns the last 10 and stores 0. The `??`
  // matters here: a stored 0 has to stay 0, which gives an empty batch, while `||` would start
  // again from the top.
  const left = (more ? session.operationsLeft.get(account.id) : undefined) ?? operations.length;
  const start = operations.length - left;
  // The last batch can be shorter than `size`. Without the lower limit, the count would become
  // negative and the next start would lie beyond the end of the list.
  session.operationsLeft.set(account.id, Math.max(0, left - size));
  return operations.slice(start, start + size);
};

/**
 * Returns the operations whose label contains a text. A card's monthly debit is also found by the name of the
 * card.
 */
const search = ({ operations }: Account, label: string, since: Day) =>
  operations.filter(
    ({ day, fullLabel, card }) =>
      day >= since && plain(`${fullLabel} ${card?.label ?? ''}`).includes(plain(label.trim())),
  );

/** Removes accents and capitals, because customers leave them out. */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replaceAll(/\p{Diacritic}/gu, '')
    .toLowerCase();
