import { requestedAccount } from '../accounts/requestedAccount';
import type { Account } from '../accounts/Account';
import type { Session } from '../authentication/Sessions';
import { bankRoutes, signedIn } from '../bankRoutes';
import { success } from '../envelope';
import { addMonths } from '../world/days';
import type { Operation } from './Operation';
import { toBookedList, toFutureList } from './records';

const DATA = '/icd/cbo/data';

export const operationRoutes = bankRoutes()
  .get(`${DATA}/liste-operations-comptabilisees-intradays-authsec.json`, signedIn, requestedAccount, (c) => {
    const { world, session, account } = c.var;
    const label = c.req.query('cl200_libelleOperation');
    const more = c.req.query('an200_operationsSupplementaires') === 'true';
    const operations = label
      ? search(account, label)
      : nextBatch(session, account, more, world.operationsPerBatch);
    return c.json(success(toBookedList(account, operations, world.today)));
  })
  .get(`${DATA}/liste-operations-authsec.json`, signedIn, requestedAccount, (c) => {
    const { world, account } = c.var;
    const months = Number(c.req.query('n10_nbMois') ?? 3);
    const since = addMonths(world.today, -months);
    const operations = search(account, c.req.query('cl200_libelleOperation') ?? '').filter(
      ({ day }) => day >= since,
    );
    return c.json(success(toBookedList(account, operations, world.today)));
  })
  .get(
    `${DATA}/liste-operations-futures-sans-cdd-non-debitees-authsec.json`,
    signedIn,
    requestedAccount,
    (c) => c.json(success(toFutureList(c.var.account))),
  );

/** Older and older operations; the session remembers how many are left, so new ones disturb nothing. */
const nextBatch = (session: Session, account: Account, more: boolean, size: number): readonly Operation[] => {
  const { operations } = account;
  const left = (more ? session.operationsLeft.get(account.id) : undefined) ?? operations.length;
  const start = operations.length - left;
  session.operationsLeft.set(account.id, Math.max(0, left - size));
  return operations.slice(start, start + size);
};

const search = ({ operations }: Account, label: string) =>
  operations.filter(({ fullLabel }) => plain(fullLabel).includes(plain(label.trim())));

/** Without accents and capitals, which customers leave out. */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replaceAll(/\p{Diacritic}/gu, '')
    .toLowerCase();
