import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useCallback } from 'react';
import { useReplaceScreen } from '@/payments/common/useReplaceScreen';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';

/** Past transfer that the customer makes again. */
export type RenewedTransfer = {
  /** IBANs of the two accounts, despite the names of these fields. */
  idPrestationEmetteur?: string | null;
  idPrestationBeneficiaire?: string | null;
  /** In euros. Null if the bank's answer lacks it. */
  montantVirement: number | null;
  motifVirement?: string | null;
  paymentReference?: string | null;
};

type Renewal = RouteProp<Record<string, { paramsRenewViPon?: RenewedTransfer | null } | undefined>>;

/**
 * Fills the wizard once with the past transfer from the route's parameters. If one of its accounts no longer
 * exists, the customer chooses another one. Returns true until this has begun. The accounts can still be
 * loading then.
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
