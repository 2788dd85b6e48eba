import { lazyPiece } from '@/navigation/lazyScreen';
import { PendingTransactionsPrompt } from '@/vigilo/prompts/PendingTransactionsPrompt';

/**
 * What may ask for the customer's attention when they come to the home screen, though never during a tour. Each draws
 * nothing in place: it decides by itself whether to open a modal.
 */
export const prompts = [
  PendingTransactionsPrompt,
  lazyPiece(() =>
    import('@/biometrics/BiometricActivationModal').then((module) => module.BiometricActivationModal),
  ),
  lazyPiece(() =>
    import('@/vigilo/prompts/VigiloFacultativeActivationModal').then(
      (module) => module.VigiloFacultativeActivationModal,
    ),
  ),
];
