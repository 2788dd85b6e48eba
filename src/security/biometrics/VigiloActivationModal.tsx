import { Button, ButtonLabel, Paragraph, useModalContext } from '@zq/components';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  message: string;
  isVisible: boolean;
  activateVigilo?: () => void;
  closeModal: () => void;
};

/** Message over the screen. It closes when this component unmounts, which itself renders nothing. */
export const VigiloActivationModal = ({ message, isVisible, activateVigilo, closeModal }: Props) => {
  const { setModalSettings } = useModalContext();

  useEffect(() => {
    const show = (isShown: boolean) =>
      setModalSettings({
        uniqueID: 'BIO_VigiloActivationModal',
        modalKind: 'error',
        modalProps: { isVisible: isShown },
        contentProps: { isCloseIconHidden: true, innerStyle: styles.message },
        modalChildren: <Content message={message} activateVigilo={activateVigilo} closeModal={closeModal} />,
        onUserClose: closeModal,
      });
    show(isVisible);
    return () => show(false);
    // oxlint-disable-next-line react/exhaustive-deps -- what its buttons do is the same each time
  }, [isVisible, message]);

  return null;
};

const Content = ({ message, activateVigilo, closeModal }: Omit<Props, 'isVisible'>) => (
  <View style={styles.content}>
    <Paragraph centered>{message}</Paragraph>
    {activateVigilo && (
      <Button accessibilityLabel="Activer" onPress={activateVigilo}>
        <ButtonLabel>Activer</ButtonLabel>
      </Button>
    )}
    <Button kind="dark-outline" accessibilityLabel="Fermer" onPress={closeModal}>
      <ButtonLabel>Fermer</ButtonLabel>
    </Button>
  </View>
);

const styles = StyleSheet.create({
  // No padding, because the modal already leaves space for buttons below a message.
  message: { paddingBottom: 0 },
  content: { alignItems: 'center', gap: 16 },
});
