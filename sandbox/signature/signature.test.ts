/*
 * Checks that signatures are strong enough, belong to their operation and work only once.
 * `connect` signs a customer in and offers helpers that type on a fresh keypad and call
 * `refusalOfSignature` directly, without a service in between.
 */
import { ask, connectToBank } from '../testing';
import { refusalOfSignature } from './judge';

/**
 * Contains "+", "/" and "=", which a form has to encode, just like the tokens of `prepare`.
 */
const TOKEN = '+/9hYmM=';

const connect = (customerNumber = '10000001') => {
  const connection = connectToBank();
  const { world } = connection.bank;
  const customer = connection.signIn(customerNumber);
  return {
    ...connection,
    // Draws a new keypad for each call. Every position has ten codes of its own in the grid: a
    // digit typed third, whose key has index 7, gives `grid[27]`.
    typeCode: (digits = customer.secretCode) => {
      const { cryptogram, grid, digits: keys } = world.keypads.draw();
      const codes = Array.from(
        digits,
        (digit, position) => grid[position * 10 + keys.indexOf(Number(digit))],
      );
      return { codsec: codes.join(','), cryptocvcs: cryptogram, vk_op: 'sign' };
    },
    /** Returns the reason why a service of the bank would refuse these fields, or undefined. */
    judge: (fields: Record<string, string>, operation?: { token?: string; level?: number }) =>
      refusalOfSignature(world, customer, new URLSearchParams(fields), operation)?.commun.raison,
  };
};

test('a secret code signs one operation, if it is strong enough for it', () => {
  const { typeCode, judge } = connect();
  const signed = typeCode();
  expect(judge(signed)).toBeUndefined();
  // The same fields fail the second time, because the first use consumed the keypad's cryptogram.
  expect(judge(signed)).toBe('signature_invalide');
  // VK is the weakest procedure and too weak for level 200, so the typed code isn't examined at
  // all.
  expect(judge(typeCode(), { level: 200 })).toBe('signature_invalide');
  expect(judge({})).toBe('signature_invalide');
  // The third wrong code in a row blocks the customer, and the fourth attempt finds the block
  // still there.
  expect(['000000', '111111', '222222', '123456'].map((code) => judge(typeCode(code)))).toEqual([
    'mauvais_code_secret',
    'mauvais_code_secret',
    'code_secret_bloque',
    'code_secret_bloque',
  ]);
});

test('a code by SMS signs only the operation that it was sent for, and opens no session', async () => {
  const { judge, messages, bank, endSession } = connect('10000006');
  await ask('/acces/sec/csa/send.json', { csa_op: 'sign', context: TOKEN });
  const signed = { csa_op: 'sign', context: TOKEN, code: messages()[0].code };
  // The code is right but hasn't been checked yet, so nothing is stored as accepted.
  expect(judge(signed, { token: TOKEN, level: 200 })).toBe('signature_invalide');

  endSession();
  expect((await ask('/sec/csa/check.json', signed)).commun.statut).toBe('OK');
  expect((await ask('/sec/sign_info.json?action_level=50')).chgtnivauth.courant).toBe('0');
  // The context differs from this token, so `useCode` isn't called and the code stays usable for
  // the next line.
  expect(judge(signed, { token: 'YWJj' })).toBe('signature_invalide');
  // Level 200 accepts CSAT here because this customer needs a security code; for others it would
  // demand OOB.
  expect(judge(signed, { token: TOKEN, level: 200 })).toBeUndefined();
  expect(judge(signed, { token: TOKEN, level: 200 })).toBe('signature_invalide');
  // Checking and judging the code sent no further SMS.
  expect(bank.world.messages).toHaveLength(1);
});
