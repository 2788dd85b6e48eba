/*
 * Signs customers in at a simulated bank and checks which error each refusal becomes. A sign-in
 * takes two steps: `typeCode` gets a keypad and translates the digits into the codes of its keys,
 * then `signIn` sends these with the cryptogram of that same keypad. The customer number, or a
 * change made to the answer beforehand, decides how the bank replies. The last test needs no bank,
 * because it only looks at the fields of the request.
 */
import { Either, isConsumedError, serviceBuilder, type ConsumedError, type ServerAnswer } from '@zq/core';
import { connectToBank } from '../../../../sandbox/testing';
import { buildGenCryptoService } from '../form/genCrypto';
import { EchecAuthentError } from './errors';
import { VkAuthentService } from './VkAuthentService';

const SITE = 'https://bank.test';

const connect = () => {
  const connection = connectToBank();

  /** Returns the cryptogram of a new keypad, and the codes of the keys for a secret code. */
  const typeCode = async (digits: string) => {
    // A failure to get the keypad throws, so that a test can't mistake it for the refusal that it
    // expects from the sign-in.
    const outcome = await buildGenCryptoService(serviceBuilder)();
    if (Either.isLeft(outcome)) {
      throw outcome.left;
    }
    const { crypto, grid, gridOffset } = outcome.right;
    // The bank's own record of the keypad, found by its cryptogram, tells which digit is on which
    // key. The index in `keys` is the number of the key.
    const keys = connection.bank.world.keypads.find(crypto)?.digits ?? [];
    // Each digit reads from its own block of the grid. With a `gridOffset` of 10 and the digit 3
    // on key 7, a 3 typed as third digit (position 2) gives `grid[27]`.
    const codsec = Array.from(
      digits,
      (digit, position) => grid[position * gridOffset + keys.indexOf(Number(digit))] ?? '',
    );
    return { cryptocvcs: crypto, codsec };
  };

  // Every call gets a new keypad, so a test can sign in several times over one connection.
  const signIn = async (userId: string, digits = '123456'): Promise<Either<Error, ServerAnswer>> =>
    new VkAuthentService(SITE).authenticate({
      ...(await typeCode(digits)),
      cible: '300',
      deviceUniqueId: 'a-phone',
      userId,
      topIdent: true,
      topCodeEtoile: false,
    });

  return { ...connection, signIn };
};

/**
 * Gives undefined for a success, so a row that expects no refusal can simply compare with
 * undefined.
 */
const refusalOf = (outcome: Either<Error, unknown>) => (Either.isLeft(outcome) ? outcome.left : undefined);

test('the right secret code signs the customer in', async () => {
  const { signIn } = connect();
  const answer = await signIn('10000001');
  expect(answer).toMatchObject({ right: { donnees: { code_etoile: '******01' } } });
});

// `stringMatching` makes a pattern of a plain string, so such a sentence may stand anywhere in the
// message. The patterns with `^` or `$` also fix its start or end, and `/./` only asks for a
// message that isn't blank.
test.each([
  ['90000001', 'EchecAuthentError', 'Veuillez vérifier votre Code Client\net votre Code Secret.'],
  [
    '90000005',
    'AutreClientJetonError',
    /^L'application a déjà été personnalisée avec un autre code client\. \n/,
  ],
  ['90000006', 'MaxTryReachedError', /l'accès est bloqué\. Veuillez contacter votre conseiller en agence\.$/],
  ['90000007', 'KeyboardError', /^Attention, vous avez dépassé la durée maximale/],
  ['90000008', 'JetonError', /./],
  ['90000010', 'VkTechnicalError', /./],
  ['90000011', 'ExpiredProvisionalPasswordError', /par téléphone au [\d ]+\.$/],
  ['90000012', 'InscriptionObligatoireError', /vous devez vous inscrire sur le site internet\.$/],
  ['90000013', 'AccesBloqueError', /./],
  ['90000014', 'AccesSuspenduError', /./],
  ['90000015', 'AccesEnOppositionError', /^Votre accès est en opposition\./],
  ['90000016', 'AbonnementEnOppositionError', /^Votre abonnement est en opposition\./],
  ['90000017', 'PasAccesBadError', /./],
  ['90000018', 'AutreClientProfilError', /un autre code client$/],
  ['90000019', 'idPP', /^Les caractéristiques de votre contrat/],
  [
    '90000020',
    'AuthentAutresError',
    'Service momentanément indisponible. Merci de réessayer ultérieurement.',
  ],
])('number %s is refused with %s and its sentence', async (userId, name, sentence) => {
  const { signIn } = connect();
  const refusal = refusalOf(await signIn(userId));
  expect(refusal).toMatchObject({ name, userFriendlyMessage: expect.stringMatching(sentence) });
});

// Here the request itself succeeds, and `authenticate` turns the answer into a refusal afterwards.
// The class matters as well as the action, because `isEchecAuthentError` checks it before the
// message links to another application.
test('finds a refusal in an answer whose status is a success, with the application to use instead', async () => {
  const { signIn } = connect();
  const refusal = refusalOf(await signIn('90000004'));
  expect(refusal).toBeInstanceOf(EchecAuthentError);
  expect(refusal).toMatchObject({ action: 'PORTAL_ENT' });
});

// No class lists the reason "acces_gele", so the other fields of the answer decide the first four
// rows. Empty objects are enough there, since `findRefusalIn` only asks whether a field is truthy,
// and `{}` is. The last row replaces the reason itself.
test.each([
  ['refuses a sign-in for an unknown reason, even if the status is a success', {}, 'VkTechnicalError'],
  ['takes an unknown reason for a success if the customer’s data is there', { donnees: {} }, undefined],
  ['takes an unknown reason for a success if the bank demands a step', { chgtnivauth: {} }, undefined],
  ['takes an unknown reason for a success in a security zone', { 'commun.blocage': {} }, undefined],
  ['takes a level that is too low for a success', { 'commun.raison': 'niv_auth_insuff' }, undefined],
])('%s', async (_, fields, name) => {
  const { signIn, refuseSignIn, changeAnswer } = connect();
  refuseSignIn({ raison: 'acces_gele', statut: 'OK' });
  changeAnswer('sec/vk/authent.json', fields);
  expect(refusalOf(await signIn('10000001'))?.name).toBe(name);
});

test('failures that need no further message are consumed errors', async () => {
  const { signIn, fail } = connect();
  expect(isConsumedError(refusalOf(await signIn('90000009')))).toBe(true);

  // The technical error is inside the consumed one, so its name and message are read from `error`.
  fail('sec/vk/authent.json');
  const outage = refusalOf(await signIn('10000001')) as ConsumedError;
  expect(isConsumedError(outage)).toBe(true);
  expect(outage.error).toMatchObject({ name: 'VkTechnicalError', message: 'err_tech' });
});

test('sends only the known fields, in the order that the bank expects', () => {
  const request = { cible: '300', cryptocvcs: 'abc', codsec: ['1a', '2b'], deviceUniqueId: 'a-phone' };
  // The request object has a key for each field even if there is no value, so the undefined ones
  // are left out before comparing.
  const entries = (fields: object) => Object.entries(fields).filter(([, value]) => value !== undefined);

  // Compares lists of pairs, because `toEqual` on two objects would ignore the order of their
  // keys. The empty `userId` and the two nulls must all disappear.
  expect(
    entries(
      VkAuthentService.generateVkAuthRequestParams({ ...request, userId: '', jeton: null, topIdent: null }),
    ),
  ).toEqual([
    ['vk_op', 'auth'],
    ['cible', '300'],
    ['cryptocvcs', 'abc'],
    ['codsec', ['1a', '2b']],
    ['dpe', 'a-phone'],
  ]);
  // Skips the five fields checked above. `false` must arrive as 0 and not vanish, and an empty
  // `bioHashDatabase` is kept, whereas an empty `userId` is dropped.
  expect(
    entries(
      VkAuthentService.generateVkAuthRequestParams({
        ...request,
        userId: '10000001',
        jeton: 'token',
        topCodeEtoile: false,
        topIdent: true,
        ktokenPdc: 'proof',
        bioHashDatabase: '',
        profilId: 'me',
      }),
    ).slice(5),
  ).toEqual([
    ['user_id', '10000001'],
    ['jeton', 'token'],
    ['top_code_etoile', 0],
    ['top_ident', 1],
    ['ktoken_pdc', 'proof'],
    ['bio_hash_database', ''],
    ['profil_id', 'me'],
  ]);
});
