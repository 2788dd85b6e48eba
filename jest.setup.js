process.env.EXPO_PUBLIC_SITE_URL = 'https://bank.test';
process.env.EXPO_PUBLIC_OOB_SITE_URL = 'https://bank.test';
process.env.EXPO_PUBLIC_STATICS_URL = 'https://bank.test';
process.env.EXPO_PUBLIC_WEBSITE_URL = 'https://bank.test';
process.env.EXPO_PUBLIC_AD_SERVER_URL = 'https://bank.test';

jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
