import { lazyPiece } from '@/shared/navigation/lazyScreen';

/** For screens that have more to do when they open. */
export const PendingTransactionsPrompt = lazyPiece(() =>
  import('./OOBPendingTransactionsModal').then((module) => module.OOBPendingTransactionsModal),
);
