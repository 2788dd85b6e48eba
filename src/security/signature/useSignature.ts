/*
 * Picks three members of the signature store for components, so a function among them can't count
 * on `this` being the store.
 */
import { useStores } from '@/shared/store/access';

export const useSignature = () => {
  const { sendSigned, startSign, canSign } = useStores().signatureStore;
  return { sendSigned, startSign, canSign };
};
