/*
 * Sends a text and its level in the query of one request, once `initializeLogger` has set the
 * address and the wanted levels. The four short methods drop the text on an emulator before they
 * reach `log`. A direct call of `log` doesn't check for one.
 */
import { RequestService, encodeParameters, type TransportResult } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';

type Level = 'info' | 'notice' | 'error' | 'warning';

/** Sends lines of text to the bank's site. */
export class RemoteLogger {
  private static baseURL = '';
  private static relevantLogLevels: readonly Level[] = [];

  static initializeLogger(
    siteBaseUrl: string,
    relevantLogLevels: readonly Level[] = ['info', 'notice', 'error', 'warning'],
  ): void {
    RemoteLogger.baseURL = `${siteBaseUrl}/sec/log.json`;
    RemoteLogger.relevantLogLevels = relevantLogLevels;
  }

  static async log(level: Level, text: string): Promise<TransportResult | undefined> {
    const { baseURL, relevantLogLevels } = RemoteLogger;
    if (!baseURL || !relevantLogLevels.includes(level)) {
      return undefined;
    }
    return RequestService.fetch({
      request: `${baseURL}?${encodeParameters({ log: text, level }, 'comma')}`,
      handleUIErrors: false,
    });
  }

  static info = (text: string) => logFromDevice('info', text);
  static notice = (text: string) => logFromDevice('notice', text);
  static error = (text: string) => logFromDevice('error', text);
  /**
   * The level is called `warning` here, so a list given to `initializeLogger` must contain
   * `warning` for these lines to be sent.
   */
  static warn = (text: string) => logFromDevice('warning', text);
}

const logFromDevice = async (level: Level, text: string) =>
  ZQDeviceInfo.IS_EMULATOR ? undefined : RemoteLogger.log(level, text);
