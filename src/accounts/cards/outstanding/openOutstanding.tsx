import { Modal } from '@zq/components';
import type { Carte, PrestationType } from '@/accounts/prestation';
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { rootStore } from '@/shared/store/access';

const ModalOperationsCard = lazyScreen(() =>
  import('./ModalOperationsCard').then((module) => module.ModalOperationsCard),
);

const panel = { uniqueID: 'PRI_Home_ModalOperationsCard', modalKind: 'panel' } as const;
const close = () => Modal.show({ ...panel, modalProps: { isVisible: false } });

/** Raises the panel of a deferred-debit card, and asks for what it shows. */
export const openOutstanding = (carte: Carte, typePrestation?: PrestationType): void => {
  void rootStore().operationsCardStore.fetchOperationsDeferredDebitCard(carte.idTechnique);
  Modal.show({
    ...panel,
    modalProps: { isVisible: true },
    modalChildren: <ModalOperationsCard carte={carte} typePrestation={typePrestation} closeModal={close} />,
    contentProps: {
      isCloseIconHidden: true,
      innerStyle: { height: '80%', paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 },
    },
  });
};
