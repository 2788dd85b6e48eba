import { increaseConnexionCount, type ServerAnswer } from '@zq/core';
import { rootStore } from '@/shared/store/access';

/** Counts a sign-in, and stores the date of the customer's connection before it. */
export const keepConnection = ({ donnees }: ServerAnswer): void => {
  void increaseConnexionCount();
  rootStore().lastCnxStore.setLastCnxDate((donnees as { date_dern_con?: string } | null)?.date_dern_con);
};
