import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback } from 'react';
import { useReplaceScreen } from '@/payments/common/useReplaceScreen';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';

/** A past transfer that the customer wants to make once more. */
export type RenewedTransfer = {
  /** The two accounts by their IBAN, whatever the names say. */
  idPrestationEmetteur?: string | null;
  idPrestationBeneficiaire?: string | null;
  /** In euros; null when the bank has not told it. */
  montantVirement: number | null;
  motifVirement?: string | null;
  paymentReference?: string | null;
};

type Renewal = RouteProp<Record<string, { paramsRenewViPon?: RenewedTransfer | null } | undefined>>;

/**
 * Fills the wizard with the transfer that the screen was opened with, once. An account that is gone is chosen anew.
 * Tells whether that is still to come.
 */
export const useRenewal = (): boolean => {
  const { vupriStore } = useStores();
  const navigation = useNavigation<Navigation>();
  const replace = useReplaceScreen();
  const renewed = useRoute<Renewal>().params?.paramsRenewViPon;

  useFocusEffect(
    useCallback(() => {
      if (!renewed) {
        return;
      }
      navigation.setParams({ paramsRenewViPon: null });
      void vupriStore.fetchAccountsVuPri();
      vupriStore.resetTransferWizard();
      vupriStore.editReason(renewed.motifVirement, renewed.paymentReference);
      if (renewed.montantVirement) {
        vupriStore.editAmount(String(renewed.montantVirement));
      }
      vupriStore.editSelectedTransmitterByIban(renewed.idPrestationEmetteur, replace);
      vupriStore.editSelectedBeneficiaireByIban(renewed.idPrestationBeneficiaire, replace);
    }, [navigation, renewed, replace, vupriStore]),
  );
  return !!renewed;
};
