import { Platform } from 'react-native';
import type * as Kit from 'react-native-otp-verify';
import type { SmsRetriever } from './types';

/** The kit throws when it is loaded into an application that lacks its native half, which is Android's alone. */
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

/** What the kit sends in place of an SMS after five minutes. */
const TOO_LATE = 'Timeout Error.';
