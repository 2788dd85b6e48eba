import { Icon, Modal, Paragraph } from '@zq/components';
import { StyleSheet, View } from 'react-native';

/** Tells that the bank has taken a change; it closes by a touch beside it. */
export const showSuccessfulModification = (onModalClose: () => void): void =>
  Modal.show({
    uniqueID: 'PRI_SuccessfulModificationModal',
    modalKind: 'panel',
    modalProps: { isVisible: true, onModalHide: onModalClose },
    onUserClose: onModalClose,
    modalChildren: (
      <View style={styles.content}>
        <Icon name="picto_check" size={72} />
        <View>
          <Paragraph centered>Votre modification</Paragraph>
          <Paragraph centered>a bien été prise en compte !</Paragraph>
        </View>
      </View>
    ),
  });

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 16 } });
