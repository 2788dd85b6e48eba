import { Routes } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';

type Target = { screen?: string; params?: Target & { notificationType?: unknown } };

const ACCOUNT_SCREENS: readonly unknown[] = [
  Routes.AccountDetailsRedirect,
  Routes.OperationsDetail,
  Routes.OneOperationDetail,
];

/**
 * Clears the operations if a link or a push leads to them. Their screen then loads them again, with the one
 * that the push is about. The page for tags returns to its operation in the same way, but reports a result.
 * In this case, nothing is cleared.
 */
export const forgetOldOperations = ({ screen, params }: Target): void => {
  if (!ACCOUNT_SCREENS.includes(screen)) {
    if (params) {
      forgetOldOperations(params);
    }
  } else if (!params?.notificationType) {
    rootStore().operationsStore.reset();
  }
};
