/*
 * Frames the refund list in a panel that fills its parent. The list reads its own data from the
 * store, so the panel's only input is the function that closes it.
 */
import { PressableIcon, useComponentsTheme } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { RefundList } from './RefundList';

/** Panel with the amounts that the bank paid back. Its close button is above the panel. */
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

/**
 * The cross is 30 high and starts 50 above the panel's top edge, so it lies wholly outside the
 * panel. A parent that clips its children would hide it.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  close: { position: 'absolute', top: -50, right: 16, zIndex: 1 },
  cross: { width: 30, height: 30 },
});
