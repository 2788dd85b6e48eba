import { crashlytics } from '@zq/platform';
import { getSuccessInformation, type VopInformation } from '../components/payeeInformation';
import { VopStatus } from '../rules/payee';
import type { CheckedTransfer } from '../services/records';
import type { recapValues } from './recapValues';

/** What the success screen is opened with. */
export type OrderedTransfer = {
  checked: CheckedTransfer;
  vopDisabled: boolean;
  /** Of its events. */
  values: ReturnType<typeof recapValues>;
};

/** What the customer is told of an order that the bank has taken, or of one that it has cancelled. */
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
    amount: checked.montantToDisplay,
    beneficiaire: checked.compteBeneficiaire?.libelleToDisplay,
    dateExecution: checked.dateExecution,
    typeVirement: checked.typeVirement,
  };
};

/** Only a name that was partly right is worth mending afterwards. */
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
