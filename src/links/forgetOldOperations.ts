import { Routes } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';

type Target = { screen?: string; params?: Target & { notificationType?: unknown } };

const ACCOUNT_SCREENS: readonly unknown[] = [
  Routes.AccountDetailsRedirect,
  Routes.OperationsDetail,
  Routes.OneOperationDetail,
];

/**
 * Forgets the operations if a link or a push leads to them. Their screen then asks the bank again, and shows what the push
 * tells of. The page for tags leads back to its operation in the same way, but says how it ended: nothing is asked then.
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
