import { PendingTransactionsPrompt } from '@/security/vigilo/prompts/PendingTransactionsPrompt';
import { lazyPiece } from '@/shared/navigation/lazyScreen';

/**
 * Prompts that may appear when the customer opens the home page, but never during a guided tour. Each one
 * draws nothing in the page: it decides by itself whether to open a modal.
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
