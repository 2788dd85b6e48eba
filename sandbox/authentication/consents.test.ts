/*
 * Tests the consent to biometrics from the request to the key, then three ways in which it must
 * fail: used twice, signed for another device, or sent with an old signature.
 */
import { ask, connectToBank } from '../testing';

const CONSENT = {
  oob_terminal: 'TÉLÉPHONE',
  bio_method_str: 'Biométrie',
  enrolment_date: '05/03/2026',
  bio_hash_database: 'one-finger',
};

test('a consent is valid once, for the device and the method that the customer has signed', async () => {
  const connection = connectToBank();
  const { world } = connection.bank;
  const customer = connection.signIn('10000001');
  connection.enrolPhone(customer.number);

  // Leaves out the terms, so that each test can add the same ones or others.
  const sign = async () => {
    const { donnees } = await ask('/sec/pdctrans.json', CONSENT);
    const { id } = world.signatures.askForApproval(world, customer, donnees.b64_jeton_transaction);
    connection.answerOnPhone(customer.number);
    return {
      n10_id_transaction: id!,
      b64_jeton_transaction: donnees.b64_jeton_transaction,
      oob_op: 'sign',
    };
  };

  const signed = { ...(await sign()), ...CONSENT };
  const { donnees } = await ask('/sec/pdcsign.json', signed);
  expect(donnees).toMatchObject({ pdc: { status: 'ok' }, bio: { status: 'ok' } });
  expect(world.deviceKeys.find(donnees.bio.token)).toEqual({ customer });
  // The proof outlives the first key and can be exchanged for another.
  expect(world.deviceKeys.renew(customer, donnees.pdc.token)).toMatchObject({ status: 'ok' });

  const refusalOf = async (fields: Record<string, string>) =>
    (await ask('/sec/pdcsign.json', fields)).commun.raison;
  expect(await refusalOf(signed)).toBe('pdc_expired');
  // The signature is new and approved here, so only the changed device can be the reason.
  expect(await refusalOf({ ...(await sign()), ...CONSENT, oob_terminal: 'TABLETTE' })).toBe('pdc_expired');
  // Opens a consent with matching terms, so that the check reaches the signature. Without it, the
  // answer would be "pdc_expired" again.
  await ask('/sec/pdctrans.json', CONSENT);
  expect(await refusalOf({ ...signed, ...CONSENT })).toBe('signature_invalide');
});
