import { Modal } from '@zq/components';
import { rememberCustomer } from '@zq/core';
import type { Carte, PrestationType } from '@/accounts/prestation';
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { rememberStep } from '@/shared/presence/useIsAtStep';
import { rootStore } from '@/shared/store/access';

const ModalOperationsCard = lazyScreen(() =>
  import('./ModalOperationsCard').then((module) => module.ModalOperationsCard),
);

const panel = { uniqueID: 'PRI_Home_ModalOperationsCard', modalKind: 'panel' } as const;
const close = () => Modal.show({ ...panel, modalProps: { isVisible: false } });

/**
 * Raises the panel of a deferred-debit card, and asks for what it shows. It goes with the screen below; where only a
 * sign-in that it calls for covers that, it comes back with the answer.
 */
export const openOutstanding = async (carte: Carte, typePrestation?: PrestationType): Promise<void> => {
  const isStillThere = rememberCustomer();
  const isAtStep = rememberStep();
  let isCovered = false;
  const giveWay = () => {
    isCovered = isAtStep();
    close();
  };
  const raise = () =>
    Modal.show({
      ...panel,
      modalProps: { isVisible: true },
      modalChildren: (
        <ModalOperationsCard
          carte={carte}
          typePrestation={typePrestation}
          closeModal={close}
          onScreenChange={giveWay}
        />
      ),
      contentProps: {
        isCloseIconHidden: true,
        innerStyle: { height: '80%', paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 },
      },
    });

  const answer = rootStore().operationsCardStore.fetchOperationsDeferredDebitCard(carte.idTechnique);
  raise();
  if (isStillThere(await answer) && isCovered && isAtStep()) {
    raise();
  }
};
