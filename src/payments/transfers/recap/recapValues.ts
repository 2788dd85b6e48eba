import { payeeAlert, transferValues } from '../store/tracking';
import type { VupriStore } from '../store/VupriStore';

/** What the events of the recap and of the success tell of the transfer. */
export const recapValues = (store: VupriStore) => {
  const payee = store.dataFetchCheckVuPri?.compteBeneficiaire;
  return {
    ...transferValues(store),
    senderAcountType: store.compteEmetteur?.groupeRoleToDisplay ?? '',
    beneficiaryAcountType: payee?.groupeRoleToDisplay ?? '',
    typeAlerte: payeeAlert(payee?.verificationOfPayee) ?? '',
  };
};
