/*
 * Tests the operation services through requests to a bank, and the generated histories directly on
 * its accounts. Most tests connect, sign a customer in and then compare the answers with the
 * account objects of the same bank, which show whether a request really changed something. Signing
 * in again switches the customer for the requests that follow. The tests of generated data create
 * banks with chosen dates instead, because histories depend on the day on which the bank starts.
 */
import { createBank } from '../bank';
import { ask, connectToBank } from '../testing';
import { addDays } from '../world/days';

const DATA = '/icd/cbo/data';

const get = (path: string) => ask(`${DATA}/${path}`);

/**
 * With more set to false this asks for the first batch, and with true for the next older one. The
 * id must already be encoded for a URL, because it is inserted as it is.
 */
const booked = async (id: string, more: boolean, rest = '') => {
  const answer = await get(
    `liste-operations-comptabilisees-intradays-authsec.json?b64e200_prestationIdTechnique=${id}` +
      `&an200_operationsSupplementaires=${more}${rest}`,
  );
  return answer.donnees.operations.operations as { idOpe: string; libOpe: string; mnt: number }[];
};

test('older batches follow until an empty one, even after a new sign-in', async () => {
  const connection = connectToBank({ operationsPerBatch: 60 });
  const [account] = connection.signIn('10000002').accounts;
  const id = encodeURIComponent(account.technicalId);

  const operations = await booked(id, false);
  connection.endSession();
  // Shows that the session is really over, so the batches below are fetched in a new one.
  expect((await get(`rib-authsec.json?b64e200_prestationIdTechnique=${id}`)).chgtnivauth).toMatchObject({
    cible: '300',
    list_proc: [{ type_proc: 'authniv2' }],
  });
  connection.signIn('10000002');
  for (let batch = await booked(id, true); batch.length > 0; batch = await booked(id, true)) {
    operations.push(...batch);
  }

  // Distinct numbers are counted, so a missing operation makes the set too small.
  expect(new Set(operations.map(({ idOpe }) => idOpe)).size).toBe(account.operations.length);
  // Rounds each amount to cents before adding, because 0.29 * 100 is slightly less than 29 in
  // floating point.
  const total = operations.reduce((cents, { mnt }) => cents + Math.round(mnt * 100), 0);
  // The first deposit makes each history add up to the balance. An operation that was sent twice
  // leaves the set above unchanged but shows up in this sum.
  expect(total).toBe(account.balance);
});

test('finds an account by its id with an unencoded "+", but only for its owner', async () => {
  const connection = connectToBank();
  const withPlus = connection
    .signIn('10000001')
    .accounts.find(({ technicalId }) => technicalId.includes('+'));
  // The id is deliberately not encoded, since a plus sign in a query is commonly read as a space.
  const path = `rib-authsec.json?b64e200_prestationIdTechnique=${withPlus?.technicalId}`;
  expect((await get(path)).donnees.ibanFormate).toMatch(/^FR\d\d( \w{4}){5} \w{3}$/);
  // The same path is asked again for another customer, so only the ownership differs.
  connection.signIn('10000002');
  expect((await get(path)).commun).toMatchObject({ statut: 'NOK', raison: 'err_is' });
});

test('a search ignores accents and capitals', async () => {
  const [account] = connectToBank().signIn('10000001').accounts;
  const found = await booked(
    encodeURIComponent(account.technicalId),
    false,
    '&cl200_libelleOperation=Sàlaire',
  );
  // Salaries of the last six months.
  expect([5, 6, 7]).toContain(found.length);
  expect(new Set(found.map(({ libOpe }) => libOpe))).toEqual(new Set(['VIR SALAIRE NOVALUNE']));
});

test('each operation of a customer has a number of its own', () => {
  for (const { accounts } of createBank().world.customers) {
    // Purchases behind card debits count too, as they have a range of their own within the
    // account's. For the second card and the debit of three months ago, they get the numbers
    // 550301 to 550307 above the account's start.
    const numbers = accounts.flatMap(({ operations }) =>
      operations.flatMap(({ number, purchases = [] }) => [
        number,
        ...purchases.map((bought) => bought.number),
      ]),
    );
    expect(new Set(numbers).size).toBe(numbers.length);
  }
});

test('ticks several operations of one account at once, and reports those that refuse', async () => {
  const connection = connectToBank();
  const [account, other] = connection.signIn('10000001').accounts;
  const point = (numbers: string[]) => {
    const items = numbers.map((number) => ({ b64e200_idOperation: number, an200_isPointee: true }));
    return ask(`${DATA}/pointage-multiple-operation-compte-authsec.json`, {
      b64e200_prestationIdTechnique: account.technicalId,
      b64e200_operationsPointage: Buffer.from(JSON.stringify(items)).toString('base64'),
    });
  };
  // This is the disputed operation in the account's history. The willing one must not be a card's
  // monthly debit, so operations with purchases are left out.
  const stubborn = account.operations.find(({ refusesTicks }) => refusesTicks)!;
  const willing = account.operations.find(({ refusesTicks, purchases }) => !refusesTicks && !purchases)!;

  // One refusal doesn't undo the rest: the willing operation is ticked, and the other is reported
  // in the list for those that weren't ticked.
  expect((await point([willing.number, stubborn.number])).donnees).toMatchObject({
    operationsModifieesSucces: [willing.number],
    operationsModifieesNonPointeesEnEchec: [{ libOpe: 'GARAGE ROUVRELLE', montantFormate: '-186.50' }],
    operationsModifieesPointeesEnEchec: [],
  });
  expect([willing.pointed, stubborn.pointed]).toEqual([true, false]);
  // The number exists, but on another account than the one named in the request.
  expect((await point([other.operations[0].number])).commun.statut).toBe('NOK');
});

test('the first deposit of each account is positive, whatever the day on which the bank starts', () => {
  // Steps of 61 days give six starts, from 2026-01-02 to 2026-11-03. Days are ISO strings, so
  // comparing them as text follows the calendar.
  for (let day = '2026-01-02'; day < '2027-01-01'; day = addDays(day, 61)) {
    const { customers } = createBank({ now: new Date(`${day}T12:00:00Z`) }).world;
    const openings = customers.flatMap(({ accounts }) =>
      accounts
        // Leaves out loans, whose first operation is the amount that the customer owes.
        .filter(({ terms }) => terms.family !== 'PRET')
        .map(({ operations, terms }) => ({
          day,
          label: terms.label,
          amount: operations.at(-1)?.amount ?? 1,
        })),
    );
    // Comparing the filtered list with an empty one makes a failure show the day and the label of
    // each account concerned.
    expect(openings.filter(({ amount }) => amount <= 0)).toEqual([]);
  }
});

const post = async (path: string, fields: Record<string, string>) =>
  (await ask(`${DATA}/${path}`, fields)).commun.statut;

test('a new category applies at once, and from the next session to operations with the same label', async () => {
  const connection = connectToBank();
  const [account] = connection.signIn('10000001').accounts;
  // Operations are sorted from newest to oldest, so these are the two latest debits with this
  // label.
  const [energy, earlier] = account.operations.filter(({ label }) => label === 'PRLV LUMARINE ENERGIE');
  const change = {
    b64e200_prestationIdTechnique: account.technicalId,
    an200_id: energy.number,
    an200_dateOperation: energy.day.split('-').toReversed().join(''),
    an200_idNewSousCategorie: '507',
    an200_categorisable: 'true',
    an200_idSplit: '0',
    an200_operationType: 'TALLYON',
    an200_updateAll: 'true',
  };
  // The wrong day is tried first, and the same request with the right day then succeeds.
  expect(await post('modifier-categorie-authsec.json', { ...change, an200_dateOperation: '01011990' })).toBe(
    'NOK',
  );
  expect(await post('modifier-categorie-authsec.json', change)).toBe('OK');
  connection.endSession();
  connection.signIn('10000001');
  // Ending the session and signing the same customer in again isn't enough to change the earlier
  // operation. It follows only after another customer has signed in between, as the next lines
  // show.
  expect([energy.category, earlier.category]).toEqual(['maison', 'energie']);

  connection.signIn('10000002');
  connection.signIn('10000001');
  expect(earlier.category).toBe('maison');
});

test('ticks an operation by its number, on any account of the customer but not of others', async () => {
  const connection = connectToBank();
  const [, joint] = connection.signIn('10000001').accounts;
  const [{ number }] = joint.operations;
  expect(await post('pointage-authsec.json', { an200_idOpe: number, an200_isPointee: 'true' })).toBe('OK');
  expect(joint.operations[0].pointed).toBe(true);
  connection.signIn('10000002');
  // Tries to untick, so that a change by the wrong customer would be visible in the check below.
  expect(await post('pointage-authsec.json', { an200_idOpe: number, an200_isPointee: 'false' })).toBe('NOK');
  expect(joint.operations[0].pointed).toBe(true);
});

test('savings get their interest once a year', () => {
  // The first day is the day of the interest itself, which must already be booked. In the
  // following January, the latest interest must still be the one of 2026.
  for (const today of ['2026-12-31', '2027-01-15']) {
    const { accounts } = createBank({ now: new Date(`${today}T12:00:00Z`) }).world.customer('10000001')!;
    const days = accounts
      .find(({ terms }) => terms.label === 'Livret A')!
      .operations.filter(({ label }) => label === 'INTERETS')
      .map(({ day }) => day);
    // The expected days are built from the positions, so the age of the account doesn't matter:
    // position 0 is 2026-12-31, position 1 is 2025-12-31. A year that is skipped or paid twice
    // breaks the match.
    expect(days).toEqual(days.map((_, yearsAgo) => `${2026 - yearsAgo}-12-31`));
  }
});
