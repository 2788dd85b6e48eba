import { crashlytics, smsRetriever } from '@zq/platform';
import { isCsaCodeValid } from './code';

/** Waits for the next SMS that the bank addresses to the application, and gives the code in it. */
export const listenOtpSmsRetriever = async (
  onCode: (code: string) => void,
  onError?: (message: string) => void,
): Promise<void> => {
  try {
    if (!(await smsRetriever.startSmsRetriever())) {
      return;
    }
    crashlytics.log('Start listening OTP SMS');
    const stop = smsRetriever.listen(({ message }) => {
      if (message === undefined) {
        return;
      }
      crashlytics.log('OTP SMS received');
      stop();
      const code = parseOneTimeCode(message);
      if (code) {
        onCode(code);
      }
    });
  } catch (error) {
    if (error instanceof Error) {
      crashlytics.recordError(error, 'listenOtpSmsRetriever');
    }
    onError?.(error instanceof Error ? error.message : 'unknown error');
  }
};

/** What the bank must put at the end of an SMS for this application; empty where the system has no such thing. */
export const getAndroidAppHash = (): Promise<string> => smsRetriever.getAppHash();

/** Words of six letters are common, codes without a digit are rare and written in capitals. */
export const parseOneTimeCode = (sms: string): string | undefined => {
  // The hash at the end also holds "+" and "/".
  const candidates = (sms.match(/(?<![\w+/])\w{6}(?![\w+/])/g) ?? []).filter(isCsaCodeValid);
  return (
    candidates.find((word) => /\d/.test(word)) ?? candidates.findLast((word) => word === word.toUpperCase())
  );
};
