import type { WeroPerson } from './services/records';
import { getTypeContact, getTypeProxy, type WeroEvent } from './tracking';
import type { WeroStore } from './WeroStore';

/** Returns the fields that every event of a Wero step contains. */
export const wayOf = ({ useCaseEntryTracking, actionQrCode }: WeroStore): WeroEvent => ({
  useCaseEntryTracking,
  actionQrCode,
});

export const personOf = (person: WeroPerson | null): WeroEvent => ({
  contact: getTypeContact(person),
  proxy: getTypeProxy(person?.proxyValue ?? ''),
});
