import type { ModalSettings } from '@zq/components';
import { openInTransfers } from '@/payments/common/navigation';
import { Routes } from '@/shared/navigation/routes';

const popin = (
  uniqueID: string,
  modalChildren: string,
  primaryButton: { text: string; onPress: () => void },
): ModalSettings => ({
  uniqueID,
  modalProps: { isVisible: true },
  modalKind: 'info',
  modalChildren,
  contentProps: { primaryButton, secondaryButton: { text: 'Annuler', kind: 'textWithLine' } },
});

/** Message for an account outside the SEPA zone. Its button opens the international transfer. */
export const vupriPopinVI = (message: string): ModalSettings =>
  popin('PRI_vupriPopinVI', message, {
    text: 'Valider',
    onPress: () => openInTransfers(Routes.WebViewVirementInternational),
  });

/** Message for a beneficiary without a name. The bank needs one for a transfer. */
export const vupriPopinEditBeneficiary = (onPress: () => void): ModalSettings =>
  popin(
    'PRI_vupriPopinEditBeneficiary',
    'Veuillez renseigner le nom de votre bénéficiaire pour pouvoir lui effectuer un virement.',
    { text: 'Modifier Bénéficiaire', onPress },
  );

export const vupriDeleteBeneficiary = (message: string, onPress: () => void): ModalSettings =>
  popin('PRI_vupriDeleteBeneficiary', message, { text: 'Supprimer', onPress });
