/*
 * Checks which requests of the two loggers reach a sandbox bank, and with which parameters. The
 * loggers keep their settings in static fields from one test to the next, so the order of the
 * tests matters.
 */
import { ZQDeviceInfo } from '@zq/platform';
import { EctLogger, RemoteLogger } from '..';
import { connectToBank } from '../../../../sandbox/testing';

const SITE = 'https://bank.test';
const bank = connectToBank();
const beacons = () => bank.log('/sec/spacer.png').map(({ parameters }) => parameters);

beforeEach(() => bank.reset());

// Has to come first: the later tests fill the static settings, and then these lines would be sent.
it('sends nothing before it is initialised', async () => {
  await EctLogger.log('info', 'early');
  await RemoteLogger.log('info', 'early');
  expect(bank.log()).toEqual([]);
});

it('sends a description of the device with a line, unless the address would get too long', async () => {
  EctLogger.initializeLogger('APP.PRI', 'production', SITE, ['info']);
  // The fixed names take 172 characters, so 228 for `ect_p_` and the rest make exactly 400, which
  // still fits. One more `n` makes 401, and the short form is sent.
  const longest = 'n'.repeat(228 - 'ect_p_'.length);
  await EctLogger.log('info', 'line', { code: 7 });
  await EctLogger.log('info', 'line', { [longest]: 1 });
  await EctLogger.log('info', 'line', { [`${longest}n`]: 1 });
  await EctLogger.log('debug', 'not wanted');

  // Four calls give three beacons, because `debug` isn't in the list. The last beacon is compared
  // as a whole, which proves that the device fields are gone.
  expect(beacons()).toEqual([
    expect.objectContaining({
      ect_appName: 'APP.PRI',
      ect_message: 'line',
      ect_level: 'info',
      ect_p_code: '7',
    }),
    expect.objectContaining({ ect_env: 'production', ect_uid: expect.any(String) }),
    { ect_appName: 'APP.PRI', ect_message: 'line', ect_level: 'info', [`ect_p_${longest}n`]: '1' },
  ]);
});

it('sends text lines with their level', async () => {
  RemoteLogger.initializeLogger(SITE);
  await RemoteLogger.log('warning', 'é & =');
  expect(bank.log('/sec/log.json')[0]?.parameters).toEqual({ log: 'é & =', level: 'warning' });
});

it('sends the level under each service’s own name, and nothing from an emulator', async () => {
  RemoteLogger.initializeLogger(SITE);
  EctLogger.initializeLogger('APP.PRI', 'production', SITE);
  const emulator = jest.replaceProperty(ZQDeviceInfo, 'IS_EMULATOR', true);
  await EctLogger.error('test');
  await RemoteLogger.error('test');
  expect(bank.log()).toEqual([]);

  emulator.replaceValue(false);
  await EctLogger.warn('line');
  await RemoteLogger.warn('line');
  expect(bank.log().map(({ parameters }) => parameters.ect_level ?? parameters.level)).toEqual([
    'warn',
    'warning',
  ]);
});
