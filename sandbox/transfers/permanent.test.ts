/*
 * Follows a change of a permanent transfer from `vupri-check-modification.json` to
 * `vupri-save.json`. The check returns an id, and the save needs that id together with a signature
 * from the same customer.
 */
import { ask, connectToBank } from '../testing';

const post = (path: string, fields: Record<string, string>) => ask(`/icd/vupri/data/${path}`, fields);

test('changes a permanent transfer once for each check, within the limits, if its own customer signs', async () => {
  const { bank, signIn, expectWrongRequest } = connectToBank();
  const customer = signIn('10000001');
  // This is the bank's own object, not a copy from an answer, so the last assertion sees what the
  // save changed.
  const order = bank.world.transfers.of(customer).find(({ reason }) => reason === 'Loyer')!;
  const typeCode = () => {
    const { cryptogram, grid, digits } = bank.world.keypads.draw();
    const codes = Array.from('123456', (digit, place) => grid[place * 10 + digits.indexOf(Number(digit))]);
    return { codsec: codes.join(','), cryptocvcs: cryptogram, vk_op: 'sign' };
  };
  const check = async (fields: Record<string, string> = {}) => {
    // Turns the order's day from year-month-day into the day/month/year of the form. Keeping the
    // day unchanged is allowed, so the default fields pass.
    const [year, month, day] = order.day.split('-');
    const { donnees, commun } = await post('vupri-check-modification.json', {
      an200_idTransfer: order.id,
      dt10_nextDueDate: `${day}/${month}/${year}`,
      an200_amount: '10',
      cl200_periodicity: 'annuelle',
      ...fields,
    });
    // Gives the id of the prepared change on success, or else the reason of the refusal, so one
    // helper serves both outcomes.
    return donnees?.idVirement ?? commun.raison;
  };

  expect(await check({ dt10_nextDueDate: '01/01/2020' })).toBe('err_is');
  expectWrongRequest('vupri-check-modification.json');
  expect(await check({ cl200_periodicity: 'M' })).toBe('err_tech');
  const change = { b64e200_idVirement: await check(), an200_deviceModel: 'phone' };
  signIn('10000002');
  expect(await check()).toBe('err_funct_23511');
  // The refused attempt must not use up the change, since its owner saves it successfully just
  // after.
  expect((await post('vupri-save.json', { ...change, ...typeCode() })).commun.raison).toBe('err_funct_23506');
  signIn('10000001');
  expect((await post('vupri-save.json', { ...change, ...typeCode() })).commun.raison).toBeNull();
  expect((await post('vupri-save.json', { ...change, ...typeCode() })).commun.raison).toBe('err_funct_23506');
  // The change contained no reason, so the order no longer has one.
  expect(order).toMatchObject({ amount: 1000, reason: '', schedule: { periodicity: 'annuelle' } });
});
