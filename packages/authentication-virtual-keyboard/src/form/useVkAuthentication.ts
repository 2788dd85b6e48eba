import { usePerformAuthentication } from '@zq/authentication';

export type VkCredentials = {
  /** Eight digits, or the masked number of a remembered customer. */
  userId: string;
  rememberMe: boolean;
  /** Cryptogram of the keypad. */
  crypto: string;
  /** Codes of the six keys pressed. */
  codsec: readonly string[];
};

export const useVkAuthentication = usePerformAuthentication<VkCredentials>;
