import { UseCaseEntryType, WeroStore } from './WeroStore';

test('who starts to send or to ask has left the scanned code behind', () => {
  const store = new WeroStore();
  store.setActionQrCode('SEND_MONEY');
  store.setUseCaseEntryTracking(UseCaseEntryType.SCAN_QR_CODE_IN_APP);
  expect(store.actionQrCode).toBe('SEND_MONEY');
  store.setUseCaseEntryTracking(UseCaseEntryType.DESTINATAIRE_DEMANDE);
  expect([store.useCaseEntryTracking, store.actionQrCode]).toEqual(['choix-destinataire-demande', null]);
});
