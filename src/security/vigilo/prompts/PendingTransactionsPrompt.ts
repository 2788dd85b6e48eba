import { lazyPiece } from '@/shared/navigation/lazyScreen';

/**
 * `OOBPendingTransactionsModal` for screens that have more important things to load when they
 * open. Its code loads later.
 */
export const PendingTransactionsPrompt = lazyPiece(() =>
  import('./OOBPendingTransactionsModal').then((module) => module.OOBPendingTransactionsModal),
);
