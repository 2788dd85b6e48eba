import { payeeAlert, transferValues } from '../store/tracking';
import type { VupriStore } from '../store/VupriStore';

/** Returns the analytics values for the recap and for the page that confirms the transfer. */
export const recapValues = (store: VupriStore) => {
  const payee = store.dataFetchCheckVuPri?.compteBeneficiaire;
  return {
    ...transferValues(store),
    senderAcountType: store.compteEmetteur?.groupeRoleToDisplay ?? '',
    beneficiaryAcountType: payee?.groupeRoleToDisplay ?? '',
    typeAlerte: payeeAlert(payee?.verificationOfPayee) ?? '',
  };
};
