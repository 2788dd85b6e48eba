import { crashlytics, smsRetriever } from '@zq/platform';
import { isCsaCodeValid } from './code';

/** Waits for the bank's next SMS to this application, and passes the code in it to `onCode`. */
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

/**
 * Returns the hash that the bank must put at the end of an SMS, so that Android passes it to this
 * application. Empty on other systems.
 */
export const getAndroidAppHash = (): Promise<string> => smsRetriever.getAppHash();

/**
 * Returns the code in an SMS. Prefers one with a digit, because many words have six letters. A code without a
 * digit must be in capitals.
 */
export const parseOneTimeCode = (sms: string): string | undefined => {
  // Skips pieces of the hash at the end, which can contain "+" and "/".
  const candidates = (sms.match(/(?<![\w+/])\w{6}(?![\w+/])/g) ?? []).filter(isCsaCodeValid);
  return (
    candidates.find((word) => /\d/.test(word)) ?? candidates.findLast((word) => word === word.toUpperCase())
  );
};
