import { useSDKContext } from '@zq/core';
import { vigiloTitles } from '@zq/oob-sdk';

/** Returns the name that this application gives to the authenticator on the phone. */
export const useVigiloTitle = (): string => vigiloTitles[useSDKContext().appType] ?? '';
