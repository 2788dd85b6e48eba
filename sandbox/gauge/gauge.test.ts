/*
 * Checks the gauge from the outside: requests go through ask, and a simulated bank holds the
 * customers. The tests cover visits with just a device token, customers without a visible gauge,
 * the computed index, and the saving of settings. Each test connects to the bank before its first
 * request.
 */
import { ask, connectToBank } from '../testing';

const GAUGE = '/abm/restit/perso/meteo2.json';
const ALERTS = '/icd/alerting/data/ident-nouvellesalertes.json';
const SETTINGS = '/abm/perso/restit.json';

/** Signs in with the token of a device, for the level `cible`. Returns the bank's answer. */
const bringToken = (jeton: string, cible: string) => ask('/sec/jeton/authent.json', { cible, jeton });

/**
 * Registers a token for the customer's phone in the bank's world and returns it. The "+" in it
 * would turn into a space if a form carried it unencoded.
 */
const giveToken = ({ bank }: ReturnType<typeof connectToBank>, number: string) => {
  bank.world.deviceTokens.set('known+/=', { customer: bank.world.customer(number)!, device: 'phone' });
  return 'known+/=';
};

test.each(['10000001', '10000006'])(
  'the device of %s shows the gauge and the new alerts without a sign-in, but nothing else',
  async (number) => {
    const connection = connectToBank();
    connection.signOut();
    // The refusal is set before the device's visit, to show that a visit at level 100 neither
    // meets it nor uses it up.
    connection.refuseSignIn({ raison: 'acces_bloq' });
    connection.stopAfterSignIn();
    const customer = connection.bank.world.customer(number)!;
    // Read before the visit, so that the comparison at the end shows that the visit doesn't count
    // as a connection.
    const { lastConnection } = customer;
    for (const path of [GAUGE, ALERTS]) {
      const { cible, list_proc } = (await ask(path)).chgtnivauth;
      expect([cible, list_proc]).toEqual(['100', [{ type_proc: 'authniv1', priorite: 1 }]]);
    }

    const visit = await bringToken(giveToken(connection, number), '100');
    expect(visit).toMatchObject({ commun: { statut: 'OK', action: null } });
    expect(visit.chgtnivauth).toBeUndefined();
    expect((await ask(GAUGE)).commun.statut).toBe('OK');
    expect((await ask(ALERTS)).commun.statut).toBe('OK');
    // Level 100 isn't enough for the settings: the bank asks for level 300 and a second kind of
    // sign-in.
    expect((await ask(SETTINGS)).chgtnivauth).toMatchObject({
      cible: '300',
      courant: '100',
      list_proc: [{ type_proc: 'authniv2' }],
    });
    expect(customer.lastConnection).toBe(lastConnection);

    // The refusal still applies to the next real sign-in.
    expect((await bringToken('known+/=', '300')).commun.raison).toBe('acces_bloq');
  },
);

test('a device that the bank has forgotten shows nothing', async () => {
  const connection = connectToBank();
  const token = giveToken(connection, '10000001');
  connection.expireDevices();
  expect((await bringToken(token, '100')).commun).toMatchObject({ statut: 'NOK', raison: 'jeton_expire' });
});

// The first customer has no gauge, the second has a hidden one. Both cases are answered with the
// status OK.
test.each([
  ['10000002', 'pas_perso'],
  ['10000003', 'perso_masquee'],
])('customer %s gets neither a gauge nor operations, for this reason: %s', async (number, raison) => {
  connectToBank().signIn(number);
  expect(await ask(GAUGE)).toMatchObject({ commun: { statut: 'OK', raison }, donnees: null });
  expect((await ask('/abm/restit/perso/ope_compte.json')).donnees.data.operations).toEqual([]);
});

test('a gauge shows where the balance is between its thresholds', async () => {
  const connection = connectToBank();
  connection.signIn('10000001');
  // The index is 0 at the low threshold and 100 at the high one.
  expect((await ask(GAUGE)).donnees).toMatchObject({
    soldeCavInstantane: { valeur: 284_736, posDecimale: 2, devise: 'EUR' },
    indexCavInstantane: 57,
    encoursCarte: { valeur: -45_270 },
  });
  connection.signIn('10000004');
  const { donnees } = await ask(GAUGE);
  // The index isn't capped, so 142 means that the balance is above the high threshold. This gauge
  // has only the booked balance.
  expect(donnees).toMatchObject({ soldeCav: { valeur: 91_508 }, indexCav: 142 });
  expect(donnees).not.toHaveProperty('soldeCavInstantane');
});

describe('settings that the customer saves', () => {
  // Saves a gauge for the customer's second account, without a card, and reads the gauge back. An
  // entry of `changes` replaces a value but keeps its place, so the parameters stay in the order
  // that the service declares.
  const save = async (changes: Record<string, string> = {}) => {
    const connection = connectToBank();
    connection.expectWrongRequest('enregistrer.json');
    const { accounts } = connection.signIn('10000001');
    const [, joint] = accounts;
    const parameters = new URLSearchParams({
      n15_seuilHaut: '1000',
      n15_seuilBas: '-500',
      b64_idPrestationTech: joint.mobileId,
      b64_numeroCarteTech: '',
      n15_restitPerso: '1',
      a100_codeAction: 'UPD',
      ...changes,
    });
    const { commun } = await ask(`/abm/perso/enregistrer.json?${parameters}`);
    return { statut: commun.statut, joint, gauge: (await ask(GAUGE)).donnees };
  };

  test('change the next gauge', async () => {
    const { statut, joint, gauge } = await save();
    expect(statut).toBe('OK');
    // With thresholds of -500 and 1000 euros, the index is (balance + 50000) / 1500 in cents. So
    // 116 stands for a balance from 1232.50 to just under 1247.50 euros.
    expect(gauge).toMatchObject({ idPrestationTech: joint.mobileId, indexCavInstantane: 116 });
    expect(gauge).not.toHaveProperty('encoursCarte');
  });

  // Each case breaks one rule: equal thresholds, a space within a number, an empty threshold, a
  // flag other than 0 or 1, no action, or an identifier that matches nothing.
  test.each<Record<string, string>>([
    { n15_seuilBas: '1000' },
    { n15_seuilBas: '1 0' },
    { n15_seuilHaut: '' },
    { n15_restitPerso: '2' },
    { a100_codeAction: '' },
    // Account of another customer, and card of another account.
    { b64_idPrestationTech: 'w6k=' },
    { b64_numeroCarteTech: 'w6k=' },
  ])('are refused with %o, and change nothing', async (changes) => {
    const { statut, gauge } = await save(changes);
    // 57 is the index of the gauge from before the request, so the old settings are still in
    // force.
    expect([statut, gauge.indexCavInstantane]).toEqual(['NOK', 57]);
  });
});
