/*
 * Checks how the code is taken from an SMS, with a simulated retriever that holds one listener at
 * a time. The tests call that listener by hand to play the part of Android.
 */
import { crashlytics, smsRetriever } from '@zq/platform';
import { listenOtpSmsRetriever, parseOneTimeCode } from './listenOtpSmsRetriever';

type OnSms = Parameters<typeof smsRetriever.listen>[0];

/** Listener for SMS on the simulated Android phone. A new one replaces the former one. */
let listener: OnSms | undefined;
beforeEach(() => {
  listener = undefined;
  jest.spyOn(smsRetriever, 'startSmsRetriever').mockResolvedValue(true);
  jest.spyOn(smsRetriever, 'listen').mockImplementation((onSms) => {
    listener = onSms;
    return () => {
      listener = undefined;
    };
  });
});

test('only the newest caller gets the code, and only once, even after an empty event', async () => {
  const [first, second] = [jest.fn(), jest.fn()];
  await listenOtpSmsRetriever(first);
  await listenOtpSmsRetriever(second);
  // An event without a message returns before `stop`, so the listener must survive it.
  listener?.({});
  listener?.({ message: 'Votre code : A1B2C3' });
  // The first SMS has already removed the listener, so this one reaches nobody.
  listener?.({ message: 'Votre code : D4E5F6' });
  expect(first).not.toHaveBeenCalled();
  expect(second.mock.calls).toEqual([['A1B2C3']]);
});

test.each([
  ['records an error and passes on its message', new Error('no service'), 'no service', 1],
  ['reports anything else that is thrown as unknown', 'broken', 'unknown error', 0],
])('%s', async (_, thrown, message, records) => {
  jest.spyOn(smsRetriever, 'startSmsRetriever').mockRejectedValue(thrown);
  // Clears earlier calls, because the second row expects no record at all.
  const record = jest.spyOn(crashlytics, 'recordError').mockClear();
  const onError = jest.fn();
  await listenOtpSmsRetriever(jest.fn(), onError);
  expect(onError).toHaveBeenCalledWith(message);
  expect(record).toHaveBeenCalledTimes(records);
});

// In the second SMS both ZORVAN and KPLMNB are six capitals without a digit, and the last one
// wins. In the third, 012345 is refused because it has no letter.
test.each([
  ['Votre code de sécurité est 7GH2K9. Ne le communiquez à personne.\nFA+9qCX9VSu', '7GH2K9'],
  ['ZORVAN : saisissez le code KPLMNB avant 12h30\nFA+9qCX9VSu', 'KPLMNB'],
  ['Votre conseiller vous rappelle au 012345', undefined],
])('finds the code, if there is one, in "%s"', (sms, code) => expect(parseOneTimeCode(sms)).toBe(code));
