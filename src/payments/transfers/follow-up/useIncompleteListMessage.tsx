import { useFocusEffect } from '@react-navigation/native';
import { Modal, Paragraph, Wrapper, type ModalSettings } from '@zq/components';
import { useCallback } from 'react';
import { MessagePopin } from '../rules/texts';
import type { OrdersList } from '../services/records';

/** Lists of which the customer knows that they are not whole. */
const told = new WeakSet<OrdersList>();

/** Says over the list, once, that a part of it did not come. */
export const useIncompleteListMessage = (list: OrdersList | undefined, reload: () => void): void =>
  useFocusEffect(
    useCallback(() => {
      const isIncomplete = list?.indicateurServiceSvuFailed || list?.indicateurServiceSycaFailed;
      if (!list || !isIncomplete || told.has(list)) {
        return undefined;
      }
      told.add(list);
      Modal.show(toMessage(true, reload));
      return () => Modal.show(toMessage(false, reload));
    }, [list, reload]),
  );

const toMessage = (isVisible: boolean, reload: () => void): ModalSettings => ({
  uniqueID: 'PRI_UnifiedTransfersModal',
  modalProps: { isVisible },
  modalKind: 'error',
  modalChildren: (
    <>
      <Wrapper kind="regular">
        <Paragraph kind="semiLarge" centered>
          {MessagePopin.sycaOrSvuKOTitle}
        </Paragraph>
      </Wrapper>
      <Paragraph kind="medium" centered>
        {MessagePopin.sycaOrSvuKO}
      </Paragraph>
    </>
  ),
  contentProps: {
    primaryButton: { text: 'Revenir plus tard' },
    secondaryButton: { text: 'Recharger la page', kind: 'dark-outline', onPress: reload },
  },
});
