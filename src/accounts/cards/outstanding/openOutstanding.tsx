import { lightTheme } from '@zq/components';
import { createSessionCheck } from '@zq/core';
import type { Carte, PrestationType } from '@/accounts/prestation';
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { openPanel } from '@/shared/presence/openPanel';
import { rootStore } from '@/shared/store/access';

const ModalOperationsCard = lazyScreen(() =>
  import('./ModalOperationsCard').then((module) => module.ModalOperationsCard),
);

const { pageBackground } = lightTheme.components.common;

/**
 * Requests the future debits of a card and opens the panel that shows them. The panel closes again if the
 * session ends before the answer, or if the customer gives up the sign-in that the request needs.
 */
export const openOutstanding = async (carte: Carte, typePrestation?: PrestationType): Promise<void> => {
  const isCustomerThere = createSessionCheck();
  const answer = rootStore().operationsCardStore.fetchOperationsDeferredDebitCard(carte.idTechnique);
  const close = openPanel({
    uniqueID: 'PRI_Home_ModalOperationsCard',
    modalChildren: (
      <ModalOperationsCard carte={carte} typePrestation={typePrestation} closeModal={() => close()} />
    ),
    contentProps: {
      isCloseIconHidden: true,
      innerStyle: { ...pageBackground, height: '80%', paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 },
    },
  });
  if (!isCustomerThere(await answer)) {
    close();
  }
};
