/*
 * Builds the header shared by the wizard's steps, with the closing cross.
 */
import { stepHeader } from '@/payments/common/stepHeader';
import { TransferCloseButton } from './TransferCloseButton';

export const wizardHeader = stepHeader(() => <TransferCloseButton />);
