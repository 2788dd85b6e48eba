/*
 * Runs the order services against a sandbox bank and checks both their answers and the state they
 * leave behind. `connect` starts a bank for a test and adds `typeCode`, which produces the
 * signature fields that the cancelling service expects. Within a test, `signIn` switches the
 * customer whose session the next requests use, while the bank and its orders stay the same. Later
 * steps therefore depend on what earlier ones changed.
 */
import { ask, connectToBank } from '../testing';
import { addDays } from '../world/days';
import { outsideParties, ownParties } from './parties';
import { transferMoney } from './transferMoney';

const DATA = '/icd/vupri/data';

const get = (path: string) => ask(`${DATA}/${path}`);
const post = async (path: string, fields: Record<string, string>) =>
  (await ask(`${DATA}/${path}`, fields)).commun.raison;
const LIST = 'vupri-liste-ordres.json?an200_isPremierAppel=true&an200_nbOrdres=25';

/**
 * Signature fields for an approval that the bank does not know, used to show that a refused
 * signature leaves the order open.
 */
const NO_APPROVAL = { n10_id_transaction: 'unknown', b64_jeton_transaction: '', oob_op: 'sign' };

const connect = () => {
  const connection = connectToBank();
  // Draws a new keypad on each call, because the codes fit only the grid that came with their
  // cryptogram.
  const typeCode = () => {
    const { cryptogram, grid, digits } = connection.bank.world.keypads.draw();
    // The grid holds ten cells for each place of the code, and `digits` tells where a digit lies
    // within its ten. If 3 is at index 4 of `digits`, the third place of the code takes `grid[2 *
    // 10 + 4]`, which is cell 24.
    const codes = Array.from('123456', (digit, place) => grid[place * 10 + digits.indexOf(Number(digit))]);
    return { codsec: codes.join(','), cryptocvcs: cryptogram, vk_op: 'sign' };
  };
  return { ...connection, typeCode };
};

const list = async () => (await get(LIST)).donnees.listeDesOrdres;

test('cancels an order once, if its own customer signs', async () => {
  const { signIn, typeCode } = connect();
  signIn('10000001');
  // The status matters as much as the label: the same payee also has a completed order, which
  // could not be cancelled.
  const [{ refSI }] = (await list()).filter(
    (order: { libelleBeneficiaireToDisplay: string; statut: string }) =>
      order.libelleBeneficiaireToDisplay === 'Julien' && order.statut === 'EN_COURS',
  );
  const order = { an200_idVirement: refSI };

  // The second customer signs properly, so the refusal below comes from the ownership of the order
  // and not from the signature.
  signIn('10000002');
  expect(await list()).toEqual([]);
  expect(await post('vupri-annulation-check.json', order)).toBe('err_funct_23510');
  expect(await post('vupri-annulation-validate.json', { ...order, ...typeCode() })).toBe('err_funct_23510');

  signIn('10000001');
  expect(await post('vupri-annulation-check.json', order)).toBeNull();
  expect(await post('vupri-annulation-validate.json', { ...order, ...NO_APPROVAL })).toBe(
    'signature_invalide',
  );
  expect(await post('vupri-annulation-validate.json', { ...order, ...typeCode() })).toBeNull();
  // A fresh code rules out the signature as the cause: the order itself is no longer open.
  expect(await post('vupri-annulation-validate.json', { ...order, ...typeCode() })).toBe('err_funct_23510');
  // The id is encoded because characters such as `+` or `&` would change their meaning in a query.
  const { donnees } = await get(`vupri-detail-ordre.json?an200_idVirement=${encodeURIComponent(refSI)}`);
  expect(donnees).toMatchObject({ statut: 'ANNULE', indicateurAnnulable: false });
});

test('lists the orders of a customer who has renamed their accounts', async () => {
  const { signIn } = connect();
  // All accounts get the same label, so the seeded transfer between two of them can only be found
  // by the product of its payee.
  signIn('10000001').accounts.forEach(({ terms }) => (terms.label = 'Voyage'));
  expect(await list()).toContainEqual(expect.objectContaining({ libelleBeneficiaireToDisplay: 'Voyage' }));
});

test('reports the missing permanent transfers, and lists them the next time', async () => {
  const { signIn, loseOrders } = connect();
  signIn('10000001');
  loseOrders();
  // Returns the failure flag and whether any permanent transfer is listed. The two must be
  // opposite: true and false for the spoiled list, then false and true.
  const types = async () => {
    const { donnees } = await get(LIST);
    return [
      donnees.indicateurServiceSycaFailed,
      donnees.listeDesOrdres.some(({ type }: { type: string }) => type === 'VPR'),
    ];
  };
  expect(await types()).toEqual([true, false]);
  expect(await types()).toEqual([false, true]);
});

test('removes a cancelled transfer from the planned operations of the account', async () => {
  const { signIn, typeCode, bank } = connect();
  const { world } = bank;
  const customer = signIn('10000001');
  const [from] = ownParties(customer, world.today);
  const [to] = outsideParties(world, customer);
  // A copy, since a second reference to the same array would follow its changes and make the last
  // comparison meaningless.
  const planned = [...from.account!.planned];
  const [model] = world.transfers.of(customer);
  // The spread supplies the remaining fields from an existing order. The new id lets the test
  // address this transfer, and a day three days ahead keeps it a planned one.
  world.transfers.add(
    customer,
    transferMoney(world, { ...model, id: 'new', day: addDays(world.today, 3) }, from, to),
  );
  expect(from.account!.planned).toHaveLength(planned.length + 1);
  expect(await post('vupri-annulation-validate.json', { an200_idVirement: 'new', ...typeCode() })).toBeNull();
  expect(from.account!.planned).toEqual(planned);
});
