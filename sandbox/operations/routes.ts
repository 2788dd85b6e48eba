import { lastDigits } from '../accounts/Card';
import { toCarte } from '../accounts/prestation';
import { requestedAccount } from '../accounts/requestedAccount';
import type { Account } from '../accounts/Account';
import type { Session } from '../authentication/Sessions';
import { bankRoutes, signedIn } from '../bankRoutes';
import { success } from '../envelope';
import { sumOf, type Operation } from './Operation';
import { sourceOf, toBookedRecord, toFutureRecord } from './records';

const EURO = { nomDevise: 'EUR', codeDecimalisation: 2 };

export const operationRoutes = bankRoutes()
  .get(
    '/icd/cbo/data/liste-operations-comptabilisees-intradays-authsec.json',
    signedIn,
    requestedAccount,
    (c) => {
      const { world, session, account } = c.var;
      const label = c.req.query('cl200_libelleOperation');
      const more = c.req.query('an200_operationsSupplementaires') === 'true';
      const operations = label
        ? account.operations.filter(({ fullLabel }) => isFoundIn(fullLabel, label))
        : nextBatch(session, account, more, world.operationsPerBatch);
      return c.json(
        success({
          operations: { operations: operations.map((one) => toBookedRecord(account, one, world.today)) },
          devise: EURO,
          operationType: sourceOf(account),
          soldePrestationAssociee: account.balance / 100,
          prestationAssocieIsCavTempsReel: account.terms.family === 'COMPTE_A_VUE',
          recapitulatifCompte: {
            produit: account.terms.product,
            prestationTechniqueId: account.technicalId,
            cartes: account.cards.map((card) => ({
              ...toCarte(card),
              numeroCompteFormate: lastDigits(card),
            })),
          },
        }),
      );
    },
  )
  .get(
    '/icd/cbo/data/liste-operations-futures-sans-cdd-non-debitees-authsec.json',
    signedIn,
    requestedAccount,
    (c) => {
      const { account } = c.var;
      return c.json(
        success({
          operations: { operations: account.planned.map((one) => toFutureRecord(account, one)) },
          devise: EURO,
          soldeTotalOperations: sumOf(account.planned) / 100,
        }),
      );
    },
  );

/** Older and older operations; the session remembers how many are left, so new ones disturb nothing. */
const nextBatch = (session: Session, account: Account, more: boolean, size: number): readonly Operation[] => {
  const { operations } = account;
  const left = (more ? session.operationsLeft.get(account.id) : undefined) ?? operations.length;
  const start = operations.length - left;
  session.operationsLeft.set(account.id, Math.max(0, left - size));
  return operations.slice(start, start + size);
};

const isFoundIn = (text: string, part: string) => plain(text).includes(plain(part.trim()));

/** Without accents and capitals, which customers leave out. */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replaceAll(/\p{Diacritic}/gu, '')
    .toLowerCase();
