import { TurboModuleRegistry, type TurboModule } from 'react-native';
import type { OobAnswer, OobSdk } from './types';

const notAvailable = async (): Promise<OobAnswer> => ({
  sdkReturnCode: '99',
  sdkReturnLabel: 'NOT_AVAILABLE',
});

export const oobSdk: OobSdk = TurboModuleRegistry.get<OobSdk & TurboModule>('OobSDK') ?? {
  setHeaders: notAvailable,
  checkSDK: notAvailable,
  updateSSEInfo: notAvailable,
  getProfiles: notAvailable,
  getContexts: notAvailable,
  accept: notAvailable,
  refuse: notAvailable,
};
