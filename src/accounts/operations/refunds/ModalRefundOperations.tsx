import { PressableIcon, useComponentsTheme } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { RefundList } from './RefundList';

/** What the bank paid back, in a panel whose cross stands above it. */
export const ModalRefundOperations = ({ closeModal }: { closeModal: () => unknown }) => {
  const { modal, iconColor } = useComponentsTheme().components;
  return (
    <View style={[styles.panel, modal.container]}>
      <View style={styles.close}>
        <PressableIcon
          icon="ico_close"
          accessibilityLabel="Fermer"
          innerIconStyle={[styles.cross, { tintColor: iconColor.light }]}
          onPress={() => void closeModal()}
        />
      </View>
      <RefundList />
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { flex: 1, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  close: { position: 'absolute', top: -50, right: 16, zIndex: 1 },
  cross: { width: 30, height: 30 },
});
