import { Icon, Paragraph } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { openPanel } from '@/shared/presence/openPanel';

/** Opens a panel that confirms a change. It has no button: a press outside it closes it. */
export const showSuccessfulModification = (onModalClose: () => void): void =>
  void openPanel({
    uniqueID: 'PRI_SuccessfulModificationModal',
    modalProps: { onModalHide: onModalClose },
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
