import { TurboModuleRegistry, type TurboModule } from 'react-native';
import type { OOBSDKResponse, OobSdk } from './types';

const notAvailable = async (): Promise<OOBSDKResponse> => ({
  sdkReturnCode: '99',
  sdkReturnLabel: 'NOT_AVAILABLE',
});

export const oobSdk: OobSdk = TurboModuleRegistry.get<OobSdk & TurboModule>('OobSDK') ?? {
  setHeaders: notAvailable,
  checkSDK: notAvailable,
  initActivation: notAvailable,
  pushActivationData: notAvailable,
  activate: notAvailable,
  getStatusActivation: notAvailable,
  cancelActivation: notAvailable,
  deactivate: notAvailable,
  retrieveSSEInfo: notAvailable,
  updateSSEInfo: notAvailable,
  getProfiles: notAvailable,
  getTransactions: notAvailable,
  getContexts: notAvailable,
  accept: notAvailable,
  refuse: notAvailable,
  notifyOOB: notAvailable,
};
