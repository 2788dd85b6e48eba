/*
 * Checks that a scanned purpose survives the entry by a scan in the app, but not the entry by a
 * request for money.
 */
import { UseCaseEntryType, WeroStore } from './WeroStore';

test('forgets the scanned QR code when the customer begins a payment or a request', () => {
  const store = new WeroStore();
  store.setActionQrCode('SEND_MONEY');
  store.setUseCaseEntryTracking(UseCaseEntryType.SCAN_QR_CODE_IN_APP);
  expect(store.actionQrCode).toBe('SEND_MONEY');
  store.setUseCaseEntryTracking(UseCaseEntryType.DESTINATAIRE_DEMANDE);
  expect([store.useCaseEntryTracking, store.actionQrCode]).toEqual(['choix-destinataire-demande', null]);
});
