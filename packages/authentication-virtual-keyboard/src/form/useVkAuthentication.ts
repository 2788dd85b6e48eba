import { usePerformAuthentication } from '@zq/authentication';

export type VkCredentials = {
  /** Eight digits, or the masked number of a remembered customer. */
  userId: string;
  rememberMe: boolean;
  /** Cryptogram of the keypad. */
  crypto: string;
  /** The secret code, as the keypad writes it. */
  codsec: readonly string[];
};

export const useVkAuthentication = usePerformAuthentication<VkCredentials>;
