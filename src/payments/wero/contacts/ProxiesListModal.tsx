import { useIsFocused } from '@react-navigation/native';
import { Modal } from '@zq/components';
import { useEffect, useRef, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ProxiesList } from './ProxiesList';

type Props = ComponentProps<typeof ProxiesList> & {
  isVisible: boolean;
  onTrackEventShowModal: () => void;
  onCloseModal: () => void;
};

const uniqueID = 'WERO_ContactDetailsModal';

/** Asks by which number or address a person is to be reached. It stands in the one modal host, not in its place. */
export const ProxiesListModal = ({ isVisible, onTrackEventShowModal, onCloseModal, ...list }: Props) => {
  // A check can call for a sign-in, which must not lie under the panel.
  const isShown = useIsFocused() && isVisible;
  const wasShown = useRef(false);

  useEffect(() => {
    if (isShown || wasShown.current) {
      Modal.show({
        uniqueID,
        modalKind: 'panel',
        modalProps: { isVisible: isShown },
        contentProps: { title: 'Sélectionner un Alias Wero', innerStyle: styles.panel },
        modalChildren: <ProxiesList {...list} />,
        onShowModal: wasShown.current ? undefined : onTrackEventShowModal,
        onUserClose: onCloseModal,
      });
    }
    wasShown.current = isShown;
  });

  useEffect(() => () => Modal.show({ uniqueID, modalKind: 'panel', modalProps: { isVisible: false } }), []);

  return null;
};

const styles = StyleSheet.create({ panel: { maxHeight: '80%', paddingBottom: 0 } });
