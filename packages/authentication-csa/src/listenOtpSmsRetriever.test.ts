import { crashlytics, smsRetriever } from '@zq/platform';
import { listenOtpSmsRetriever, parseOneTimeCode } from './listenOtpSmsRetriever';

type OnSms = Parameters<typeof smsRetriever.listen>[0];

/** An Android phone: whoever listens takes the place of whoever did before. */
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

test('only the newest caller gets the code, once, and no empty event ends the waiting', async () => {
  const [first, second] = [jest.fn(), jest.fn()];
  await listenOtpSmsRetriever(first);
  await listenOtpSmsRetriever(second);
  listener?.({});
  listener?.({ message: 'Votre code : A1B2C3' });
  listener?.({ message: 'Votre code : D4E5F6' });
  expect(first).not.toHaveBeenCalled();
  expect(second.mock.calls).toEqual([['A1B2C3']]);
});

test.each([
  ['an error is recorded and told', new Error('no service'), 'no service', 1],
  ['anything else thrown is told as unknown', 'broken', 'unknown error', 0],
])('%s', async (_, thrown, message, records) => {
  jest.spyOn(smsRetriever, 'startSmsRetriever').mockRejectedValue(thrown);
  const record = jest.spyOn(crashlytics, 'recordError').mockClear();
  const onError = jest.fn();
  await listenOtpSmsRetriever(jest.fn(), onError);
  expect(onError).toHaveBeenCalledWith(message);
  expect(record).toHaveBeenCalledTimes(records);
});

test.each([
  ['Votre code de sécurité est 7GH2K9. Ne le communiquez à personne.\nFA+9qCX9VSu', '7GH2K9'],
  ['ZORVAN : saisissez le code KPLMNB avant 12h30\nFA+9qCX9VSu', 'KPLMNB'],
  ['Votre conseiller vous rappelle au 012345', undefined],
])('%s', (sms, code) => expect(parseOneTimeCode(sms)).toBe(code));
