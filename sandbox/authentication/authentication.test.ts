import { Fetcher } from '@zq/core';
import { connectToBank } from '../testing';

const SITE = 'https://bank.test';
const ACCOUNTS = `${SITE}/icd/cbo/data/liste-prestations-authsec.json?n10_avecMontant=1`;

const get = async (url: string) => (await Fetcher.fetch(url)).json();

const drawKeypad = async () => (await get(`${SITE}/sec/vk/gen_crypto.json`)).donnees;

const typeCode = (
  { bank }: ReturnType<typeof connectToBank>,
  { crypto, grid }: { crypto: string; grid: string[] },
  secretCode: string,
) => {
  const digits = bank.world.keypads.find(crypto)?.digits ?? [];
  return Array.from(secretCode, (digit, position) => grid[position * 10 + digits.indexOf(Number(digit))]);
};

const signIn = async (crypto: string, codes: string[], number = '10000001') => {
  const body = new URLSearchParams({
    vk_op: 'auth',
    cryptocvcs: crypto,
    codsec: codes.join(','),
    user_id: number,
  });
  const answer = await Fetcher.fetch(`${SITE}/sec/vk/authent.json`, {
    method: 'POST',
    body: body.toString(),
  });
  return (await answer.json()).commun;
};

test('a customer signs in with the codes of a keypad, which can’t be used again', async () => {
  const connection = connectToBank();
  const keypad = await drawKeypad();
  const codes = typeCode(connection, keypad, '123456');

  expect(await signIn(keypad.crypto, codes)).toMatchObject({ statut: 'OK', origine: 'SAS' });
  expect((await get(ACCOUNTS)).commun.statut).toBe('OK');
  expect(await signIn(keypad.crypto, codes)).toMatchObject({ statut: 'NOK', raison: 'err_timeout_cv' });
});

test('wrong codes are refused, and the third in a row blocks the access', async () => {
  const connection = connectToBank();
  const reasons = [];
  for (const code of ['123457', '000000', '654321', '123456']) {
    const keypad = await drawKeypad();
    reasons.push((await signIn(keypad.crypto, typeCode(connection, keypad, code))).raison);
  }
  expect(reasons).toEqual(['echec_authent', 'echec_authent', 'max_attempt_reached', 'max_attempt_reached']);
  expect(JSON.stringify(connection.log('authent.json'))).not.toContain('123456');
});
