import type { Account } from '../accounts/Account';
import { lastDigits } from '../accounts/Card';
import { toCarte } from '../accounts/prestation';
import type { Session } from '../authentication/Sessions';
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { sumOf, type Operation } from './Operation';
import { isCategorised, toBookedRecord, toFutureRecord } from './wire';

const EURO = { nomDevise: 'EUR', codeDecimalisation: 2 };

export const operationRoutes = bankRoutes()
  .get('/icd/cbo/data/liste-operations-comptabilisees-intradays-authsec.json', signedIn, (c) => {
    const session = c.get('session');
    const account = accountOf(session, c.req.query('b64e200_prestationIdTechnique'));
    if (!account) {
      return c.json(failure('err_is'));
    }
    const label = c.req.query('cl200_libelleOperation');
    const batch = label
      ? account.operations.filter(({ fullLabel }) => isFoundIn(fullLabel, label))
      : nextBatch(
          session,
          account,
          c.req.query('an200_operationsSupplementaires') === 'true',
          c.get('world').operationsPerBatch,
        );
    return c.json(
      success({
        operations: { operations: batch.map((one) => toBookedRecord(account, one, c.get('world').today)) },
        devise: EURO,
        operationType: isCategorised(account) ? 'TALLYON' : 'GTC',
        soldePrestationAssociee: account.balance / 100,
        prestationAssocieIsCavTempsReel: isCategorised(account),
        recapitulatifCompte: {
          produit: account.terms.product,
          prestationTechniqueId: account.technicalId,
          cartes: account.cards.map((card) => ({ ...toCarte(card), numeroCompteFormate: lastDigits(card) })),
        },
      }),
    );
  })
  .get('/icd/cbo/data/liste-operations-futures-sans-cdd-non-debitees-authsec.json', signedIn, (c) => {
    const account = accountOf(c.get('session'), c.req.query('b64e200_prestationIdTechnique'));
    return c.json(
      account
        ? success({
            operations: {
              operations: account.planned.map((operation) => toFutureRecord(account, operation)),
            },
            devise: EURO,
            soldeTotalOperations: sumOf(account.planned) / 100,
          })
        : failure('err_is'),
    );
  });

/** Older and older operations; the session remembers how many are left, so new ones disturb nothing. */
const nextBatch = (session: Session, account: Account, more: boolean, size: number): readonly Operation[] => {
  const { operations } = account;
  const left = more ? (session.operationsLeft.get(account.id) ?? operations.length) : operations.length;
  const start = operations.length - left;
  session.operationsLeft.set(account.id, Math.max(0, left - size));
  return operations.slice(start, start + size);
};

/** Some callers send the id's "+" as it stands, which a query turns into a blank. */
const accountOf = ({ customer }: Session, id = ''): Account | undefined =>
  customer.accounts.find((account) => account.isNamed(id.replaceAll(' ', '+')));

const isFoundIn = (text: string, part: string) => plain(text).includes(plain(part.trim()));

const plain = (text: string) =>
  text
    .normalize('NFD')
    .replaceAll(/\p{Diacritic}/gu, '')
    .toLowerCase();
