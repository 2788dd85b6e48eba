import { useSDKContext } from '@zq/core';
import { vigiloTitles } from '@zq/oob-sdk';

/** How this application calls the phone's role as authenticator. */
export const useVigiloTitle = (): string => vigiloTitles[useSDKContext().appType] ?? '';
