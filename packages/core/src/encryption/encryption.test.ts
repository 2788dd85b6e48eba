/*
 * Checks the decryption of answers against payloads that Node's own `crypto` has encrypted, so
 * both sides don't share an implementation. `encrypt` builds a payload, `answer` wraps it as the
 * bank would, and a replaced fetcher delivers the key and notes each address in `asked`. The
 * failure cases share one visible result, the "decrypt error", and differ in whether a crash
 * report is expected.
 */
import { createCipheriv, randomBytes } from 'node:crypto';
import { crashlytics } from '@zq/platform';
import { Either, Fetcher, TechnicalError, decryptResponseWithCaract, type ServerAnswer } from '..';

/**
 * 32 octets, the key length of AES-256. The key is new in each run, so no expectation can depend
 * on a fixed cipher text.
 */
const KEY = randomBytes(32);
const PLAN = { libelle: 'Épargne', solde: 12.5 };

/**
 * Puts the parts where the decryption looks for them: 4 octets of header, 16 of vector, and the
 * cipher text from octet 20.
 */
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
/** Answer of the bank to a request for a key. A text is sent as it is, an object as JSON. */
let keyAnswer: object | string;

beforeEach(() => {
  asked = [];
  keyAnswer = { donnees: { clesession: KEY.toString('base64') } };
  // Stands in for the network. Set up again before each test, together with an empty `asked` and a
  // valid key.
  Fetcher.overrideDefaultFetcher(async (request) => {
    asked.push(request as string);
    return new Response(typeof keyAnswer === 'string' ? keyAnswer : JSON.stringify(keyAnswer));
  });
});

test('decrypts an answer for this device, and requests the key each time', async () => {
  // Each string gives 4 octets, the length of the header. The result must be the same for both,
  // since the header isn't used for decryption.
  for (const header of ['0000', 'ffff']) {
    const payload = encrypt(JSON.stringify(PLAN), Buffer.from(header));
    expect(await decryptResponseWithCaract(answer(payload))).toMatchObject({ right: PLAN });
  }
  expect(asked).toHaveLength(2);
  // The identifier of the key, "a/b+c=", must arrive encoded as "a%2Fb%2Bc%3D". Otherwise its
  // special characters could change the meaning of the query.
  expect(asked[0]).toMatch(/\/sec\/getclesession\.json\?dpe=[^&]+&idversion=a%2Fb%2Bc%3D$/);
});

test('removes null entries from encrypted lists', async () => {
  const payload = encrypt(JSON.stringify({ plans: [null, PLAN] }));
  expect(await decryptResponseWithCaract(answer(payload))).toEqual(Either.right({ plans: [PLAN] }));
});

test('returns an unencrypted answer unchanged', async () => {
  // Takes `caract` out altogether. An answer without it counts as unencrypted, just like one whose
  // `chiffrement` is false.
  const { caract: _none, ...plain } = answer(PLAN);
  expect(await decryptResponseWithCaract(plain)).toMatchObject({ right: PLAN });
  expect(await decryptResponseWithCaract(answer(PLAN, false))).toMatchObject({ right: PLAN });
  expect(asked).toEqual([]);
});

const good = () => encrypt(JSON.stringify(PLAN));

const recordError = jest.spyOn(crashlytics, 'recordError');

// The random payloads are cut by length: 20 octets end right after the vector, 12 leave it only 8
// octets, and 30 leave 10 octets of cipher text, less than one block of 16. The octet 0xff can't
// occur in UTF-8, so the strict decoder throws.
test.each([
  ['a payload without cipher text', () => randomBytes(20).toString('base64')],
  ['a payload shorter than its vector', () => randomBytes(12).toString('base64')],
  ['an incomplete block', () => randomBytes(30).toString('base64')],
  ['a payload that is not Base64', () => 'é!'],
  ['a text that is not JSON', () => encrypt('libelle')],
  ['a text that is not UTF-8', () => encrypt(Buffer.from([0x22, 0xff, 0x22]))],
  ['a missing payload', () => null],
  ['the key of another device', good, { donnees: { clesession: randomBytes(32).toString('base64') } }],
  ['a key of the wrong length', good, { donnees: { clesession: 'AAAA' } }],
  ['a missing key', good, { donnees: {} }],
])(
  'returns a "decrypt error" for %s, and reports it without any content',
  async (_case, payload, key: object | string = keyAnswer) => {
    recordError.mockReset();
    // Without a key in the table, the default is read when the test runs, after `beforeEach` has
    // set the valid one.
    keyAnswer = key;
    await expectDecryptError(payload());
    const [[report]] = recordError.mock.calls as [[Error]];
    // After the fixed message, nothing but stack frames may follow. The text of the cause could
    // contain parts of the decrypted content.
    expect(report.stack).toMatch(/Error: An encrypted answer does not fit its key\n( +at .+\n?)+$/);
    expect(recordError).toHaveBeenCalledTimes(1);
  },
);

// Both cases fail while the key is being read, before the decryption and its report are reached.
test.each([
  ['a refused key', { donnees: null }],
  ['a key that is not JSON', '<html>'],
])('returns a "decrypt error" for %s, and reports nothing', async (_case, key) => {
  recordError.mockReset();
  keyAnswer = key;
  await expectDecryptError(good());
  expect(recordError).not.toHaveBeenCalled();
});

const expectDecryptError = async (payload: string | null) => {
  const outcome = await decryptResponseWithCaract(answer(payload));
  expect(outcome).toMatchObject({ left: { message: 'decrypt error' } });
  // The message alone would also fit another class of error, so the class is checked separately.
  expect(outcome).toHaveProperty('left', expect.any(TechnicalError));
};
