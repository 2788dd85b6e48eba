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

/**
 * Panel in which the customer chooses between the numbers and addresses of a person. `Modal` shows it, so
 * this component itself renders nothing.
 */
export const ProxiesListModal = ({ isVisible, onTrackEventShowModal, onCloseModal, ...list }: Props) => {
  // Hides the panel while a sign-in is open, because the panel would cover it.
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

  useEffect(() => () => Modal.close(uniqueID), []);

  return null;
};

const styles = StyleSheet.create({ panel: { maxHeight: '80%', paddingBottom: 0 } });
