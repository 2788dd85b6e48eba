/*
 * Tests the sign-in by keypad from the outside, through the same requests that a client sends.
 * Each attempt draws a keypad, turns the secret code into the keypad's codes and sends these. The
 * digits on the keys are taken from the bank's world.
 */
import { ask, connectToBank } from '../testing';

const ACCOUNTS = '/icd/cbo/data/liste-prestations-authsec.json?n10_avecMontant=1';

const drawKeypad = async () => (await ask('/sec/vk/gen_crypto.json')).donnees;

const typeCode = (
  { bank }: ReturnType<typeof connectToBank>,
  { crypto, grid }: { crypto: string; grid: string[] },
  secretCode: string,
) => {
  // `find` leaves the keypad in place, whereas reading it at the sign-in uses it up.
  const digits = bank.world.keypads.find(crypto)?.digits ?? [];
  // Each position has its own block of ten codes. If the third digit is on key 7, its code is at 2
  // * 10 + 7 = 27.
  return Array.from(secretCode, (digit, position) => grid[position * 10 + digits.indexOf(Number(digit))]);
};

const signIn = async (crypto: string, codes: string[], number = '10000001') => {
  const answer = await ask('/sec/vk/authent.json', {
    vk_op: 'auth',
    cible: '300',
    cryptocvcs: crypto,
    codsec: codes.join(','),
    dpe: 'phone',
    user_id: number,
    top_code_etoile: '0',
    top_ident: '1',
  });
  return answer.commun;
};

test('a customer signs in with the codes of a keypad, which can’t be used again', async () => {
  const connection = connectToBank();
  const keypad = await drawKeypad();
  const codes = typeCode(connection, keypad, '123456');

  expect(await signIn(keypad.crypto, codes)).toMatchObject({ statut: 'OK', origine: 'SAS' });
  expect((await ask(ACCOUNTS)).commun.statut).toBe('OK');
  expect(await signIn(keypad.crypto, codes)).toMatchObject({ statut: 'NOK', raison: 'err_timeout_cv' });
});

test('wrong codes are refused, and the third in a row blocks the access', async () => {
  const connection = connectToBank();
  const reasons = [];
  // The last code is the right one, which shows that the block also holds against it. Each attempt
  // needs a new keypad.
  for (const code of ['123457', '000000', '654321', '123456']) {
    const keypad = await drawKeypad();
    reasons.push((await signIn(keypad.crypto, typeCode(connection, keypad, code))).raison);
  }
  expect(reasons).toEqual(['echec_authent', 'echec_authent', 'max_attempt_reached', 'max_attempt_reached']);
  expect(JSON.stringify(connection.log('authent.json'))).not.toContain('123456');
});
