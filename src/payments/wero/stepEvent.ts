import type { WeroPerson } from './services/records';
import { getTypeContact, getTypeProxy, type WeroEvent } from './tracking';
import type { WeroStore } from './WeroStore';

/** What every event of a tunnel tells: how its customer came to Wero, and what a code asked of them. */
export const wayOf = ({ useCaseEntryTracking, actionQrCode }: WeroStore): WeroEvent => ({
  useCaseEntryTracking,
  actionQrCode,
});

export const personOf = (person: WeroPerson | null): WeroEvent => ({
  contact: getTypeContact(person),
  proxy: getTypeProxy(person?.proxyValue ?? ''),
});
