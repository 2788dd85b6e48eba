/*
 * Turns a wanted log call into one request whose query string holds the line. `initializeLogger`
 * has to run first, because it fills the static fields that `log` reads. The four short methods
 * pass through `logFromDevice`, which drops the line on an emulator. `log` then adds what
 * `describeOrigin` returns, unless the parameter names get too long.
 */
import { RequestServiceBase, encodeParameters, type TransportResult } from '@zq/core';
import { ZQDeviceInfo, describeDevice, getUniqueId } from '@zq/platform';

type Level = 'debug' | 'info' | 'warn' | 'error';
type LogParameters = Record<string, unknown>;

const MAX_LENGTH_OF_NAMES = 400;

/** Sends diagnostic lines to the bank, with a description of the device, in the address of a tiny picture. */
export class EctLogger {
  private static applicationName = '';
  private static environment = '';
  private static baseURL = '';
  private static relevantLogLevels: readonly Level[] = [];

  static initializeLogger(
    applicationName: string,
    environment: string,
    siteBaseUrl: string,
    relevantLogLevels: readonly Level[] = ['debug', 'info', 'warn', 'error'],
  ): void {
    EctLogger.applicationName = applicationName;
    EctLogger.environment = environment;
    EctLogger.baseURL = `${siteBaseUrl}/sec/spacer.png`;
    EctLogger.relevantLogLevels = relevantLogLevels;
  }

  static async log(
    level: Level,
    message: string,
    parameters: LogParameters = {},
  ): Promise<TransportResult | undefined> {
    const { applicationName, environment, baseURL, relevantLogLevels } = EctLogger;
    // Until `initializeLogger` has run, or for a level outside its list, the call ends here,
    // before the device is described.
    if (!baseURL || !applicationName || !relevantLogLevels.includes(level)) {
      return undefined;
    }
    const application = { ect_appName: applicationName };
    // The prefix keeps a caller's parameters apart from the fixed fields: `level` is sent as
    // `ect_p_level` and can't overwrite `ect_level`.
    const line = {
      ect_message: message,
      ect_level: level,
      ...Object.fromEntries(Object.entries(parameters).map(([name, value]) => [`ect_p_${name}`, value])),
    };
    const full = { ...application, ect_env: environment, ...(await describeOrigin()), ...line };
    // Counts the names only, without values or separators. The 17 fixed names take 172 characters,
    // so the prefixed parameter names may take 228. With one more, the environment and the device
    // description are left out.
    const isTooLong = Object.keys(full).join('').length > MAX_LENGTH_OF_NAMES;
    return RequestServiceBase.fetch({
      request: `${baseURL}?${encodeParameters(isTooLong ? { ...application, ...line } : full, 'comma')}`,
      handleUIErrors: false,
    });
  }

  /**
   * The arrow function reads `logFromDevice` only when it is called. That constant is declared
   * below the class, so reading it while the class is being set up would throw.
   */
  static debug = (message: string, parameters?: LogParameters) => logFromDevice('debug', message, parameters);
  static info = (message: string, parameters?: LogParameters) => logFromDevice('info', message, parameters);
  static warn = (message: string, parameters?: LogParameters) => logFromDevice('warn', message, parameters);
  static error = (message: string, parameters?: LogParameters) => logFromDevice('error', message, parameters);
}

const logFromDevice = async (level: Level, message: string, parameters?: LogParameters) =>
  ZQDeviceInfo.IS_EMULATOR ? undefined : EctLogger.log(level, message, parameters);

const describeOrigin = async () => {
  const { architectures, manufacturer, brand, name, isProtected } = await describeDevice();
  return {
    ect_archs: architectures.join(','),
    ect_uid: await getUniqueId(),
    ect_deviceId: ZQDeviceInfo.DEVICE_ID,
    ect_mfr: manufacturer,
    ect_model: ZQDeviceInfo.DEVICE_MODEL,
    ect_brand: brand,
    ect_osName: ZQDeviceInfo.OS_NAME,
    ect_osVer: ZQDeviceInfo.OS_VERSION,
    ect_buildNbr: ZQDeviceInfo.APP_BUILD_VERSION,
    ect_appVer: ZQDeviceInfo.APP_VERSION,
    ect_deviceName: name,
    ect_isTablet: ZQDeviceInfo.IS_TABLET,
    ect_isPinFpSet: isProtected ?? false,
  };
};
