import { Platform } from 'react-native';
import type * as Kit from 'react-native-otp-verify';
import type { SmsRetriever } from './types';

/** Loads the library. It throws without its native module, so call this only on Android. */
const kit = () => require('react-native-otp-verify') as typeof Kit;

export const smsRetriever: SmsRetriever = {
  startSmsRetriever: async () => Platform.OS === 'android' && kit().getOtp(),
  getAppHash: async () => (Platform.OS === 'android' ? ((await kit().getHash())[0] ?? '') : ''),
  listen: (onSms) => {
    kit().removeListener();
    const subscription = kit().addListener((message) => onSms(message === TOO_LATE ? {} : { message }));
    return () => subscription.remove();
  },
};

/** Message that the library sends if no SMS has arrived after five minutes. */
const TOO_LATE = 'Timeout Error.';
