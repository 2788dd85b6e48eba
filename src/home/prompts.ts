import { PendingTransactionsPrompt } from '@/security/vigilo/prompts/PendingTransactionsPrompt';
import { lazyPiece } from '@/shared/navigation/lazyScreen';

/**
 * What may ask for the customer's attention when they come to the home screen, though never during a tour. Each draws
 * nothing in place: it decides by itself whether to open a modal.
 */
export const prompts = [
  PendingTransactionsPrompt,
  lazyPiece(() =>
    import('@/security/biometrics/BiometricActivationModal').then(
      (module) => module.BiometricActivationModal,
    ),
  ),
  lazyPiece(() =>
    import('@/security/vigilo/prompts/VigiloFacultativeActivationModal').then(
      (module) => module.VigiloFacultativeActivationModal,
    ),
  ),
];
