import { crashlytics } from '@zq/platform';
import { toAmountText } from '@/payments/common/amounts';
import { getSuccessInformation, type VopInformation } from '../components/payeeInformation';
import { VopStatus } from '../rules/payee';
import type { CheckedTransfer } from '../services/records';
import type { recapValues } from './recapValues';

/** Parameters of the page that confirms a transfer. */
export type OrderedTransfer = {
  checked: CheckedTransfer;
  vopDisabled: boolean;
  /** Analytics values of that page. */
  values: ReturnType<typeof recapValues>;
};

/** Facts about an accepted or cancelled order, for the page that confirms it. */
export type SuccessSummary = {
  motif?: string | null;
  amount?: string | null;
  beneficiaire?: string | null;
  dateExecution?: string | null;
  typeVirement?: string | null;
  isCancel?: boolean;
};

export const formatCheckData = (checked?: CheckedTransfer): SuccessSummary | null => {
  if (!checked) {
    crashlytics.log('formatCheckData: data is null');
    return null;
  }
  return {
    motif: checked.motif,
    amount: toAmountText(checked.montantToDisplay),
    beneficiaire: checked.compteBeneficiaire?.libelleToDisplay,
    dateExecution: checked.dateExecution,
    typeVirement: checked.typeVirement,
  };
};

/** Returns advice about the payee's name if it matched only partly. The customer can then correct it. */
export const findSuccessInformation = ({
  vopDisabled,
  checked,
}: OrderedTransfer): VopInformation | undefined => {
  const verification = checked.compteBeneficiaire?.verificationOfPayee;
  return verification?.status === VopStatus.ALMOST_MATCH && !vopDisabled
    ? getSuccessInformation(verification.nameOfPayee ?? '')
    : undefined;
};

export const writeShareText = ({ amount, motif }: SuccessSummary): string =>
  [
    'Bonjour,',
    `Je viens d’effectuer le virement${amount ? ` de ${amount}` : ''}${motif ? ` pour ${motif}` : ''} depuis l'application ZQ.`,
    motif ? 'A bientôt !' : 'Belle journée.',
  ].join('\n');
