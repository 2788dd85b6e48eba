import { createCipheriv, randomBytes } from 'node:crypto';
import { Either, Fetcher, TechnicalError, decryptResponseWithCaract, type ServerAnswer } from '..';

const KEY = randomBytes(32);
const PLAN = { libelle: 'Épargne', solde: 12.5 };

const encrypt = (text: string | Buffer, header = randomBytes(4)) => {
  const vector = randomBytes(16);
  const cipher = createCipheriv('aes-256-cbc', KEY, vector);
  return Buffer.concat([header, vector, cipher.update(text), cipher.final()]).toString('base64');
};

const answer = (donnees: unknown, chiffrement = true): ServerAnswer => ({
  commun: { statut: 'OK', raison: null, action: null, origine: 'ABM' },
  donnees,
  caract: { chiffrement, id_cle: 'a/b+c=' },
});

let asked: string[];
/** What the bank answers to whoever asks for a key. */
let keyAnswer: object | string;

beforeEach(() => {
  asked = [];
  keyAnswer = { donnees: { clesession: KEY.toString('base64') } };
  Fetcher.overrideDefaultFetcher(async (request) => {
    asked.push(request as string);
    return new Response(typeof keyAnswer === 'string' ? keyAnswer : JSON.stringify(keyAnswer));
  });
});

test('reads what is encrypted for this device, with a key that it asks for each time', async () => {
  for (const header of ['0000', 'ffff']) {
    const payload = encrypt(JSON.stringify(PLAN), Buffer.from(header));
    expect(await decryptResponseWithCaract(answer(payload))).toMatchObject({ right: PLAN });
  }
  expect(asked).toHaveLength(2);
  expect(asked[0]).toMatch(/\/sec\/getclesession\.json\?dpe=[^&]+&idversion=a%2Fb%2Bc%3D$/);
});

test('leaves absent entries out of encrypted lists', async () => {
  const payload = encrypt(JSON.stringify({ plans: [null, PLAN] }));
  expect(await decryptResponseWithCaract(answer(payload))).toEqual(Either.right({ plans: [PLAN] }));
});

test('leaves what is not encrypted as it came', async () => {
  const { caract: _none, ...plain } = answer(PLAN);
  expect(await decryptResponseWithCaract(plain)).toMatchObject({ right: PLAN });
  expect(await decryptResponseWithCaract(answer(PLAN, false))).toMatchObject({ right: PLAN });
  expect(asked).toEqual([]);
});

const good = () => encrypt(JSON.stringify(PLAN));

test.each([
  ['no cipher text', () => randomBytes(20).toString('base64')],
  ['a payload shorter than its vector', () => randomBytes(12).toString('base64')],
  ['half a block', () => randomBytes(30).toString('base64')],
  ['a payload that is not Base64', () => 'é!'],
  ['a text that is not JSON', () => encrypt('libelle')],
  ['a text that is not UTF-8', () => encrypt(Buffer.from([0x22, 0xff, 0x22]))],
  ['nothing at all', () => null],
  ['a refused key', good, { donnees: null }],
  ['a key that is no JSON', good, '<html>'],
  ['the key of another device', good, { donnees: { clesession: randomBytes(32).toString('base64') } }],
  ['a key of no known length', good, { donnees: { clesession: 'AAAA' } }],
])('fails with one error for %s', async (_case, payload, key: object | string = keyAnswer) => {
  keyAnswer = key;
  const outcome = await decryptResponseWithCaract(answer(payload()));
  expect(outcome).toMatchObject({ left: { message: 'decrypt error' } });
  expect(outcome).toHaveProperty('left', expect.any(TechnicalError));
});
