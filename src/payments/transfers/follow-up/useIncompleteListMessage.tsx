/*
 * Warns the customer when a screen with an incomplete list of orders gets the focus, and offers to
 * load it again. The warning belongs to the list object: coming back to the same list stays
 * silent, while a reload that yields a new object can warn again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Modal, Paragraph, Wrapper, type ModalSettings } from '@zq/components';
import { useCallback } from 'react';
import { MessagePopin } from '../rules/texts';
import type { OrdersList } from '../services/records';

/** Lists whose message was already shown. */
const told = new WeakSet<OrdersList>();

/** Shows a message once for each list if the bank could not load all orders. */
export const useIncompleteListMessage = (list: OrdersList | undefined, reload: () => void): void =>
  useFocusEffect(
    useCallback(() => {
      const isIncomplete = list?.indicateurServiceSvuFailed || list?.indicateurServiceSycaFailed;
      if (!list || !isIncomplete || told.has(list)) {
        return undefined;
      }
      // The set lives outside the hook, so the mark outlasts the screen. Being weak, it doesn't
      // keep old lists in memory.
      told.add(list);
      Modal.show(toMessage(true, reload));
      // Runs on loss of focus, but also when `reload` changes. A caller has to keep `reload`
      // stable, or a new render would hide the message and `told` would keep it from coming back.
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
