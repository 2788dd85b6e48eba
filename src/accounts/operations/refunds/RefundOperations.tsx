/*
 * Shows a row that opens the refund panel. `useRefundOperations` starts the load if it is still
 * needed and hands back the state of the answer, reduced to its list. A press gives
 * `ModalRefundOperations` to `openPanel`, together with the `closeModal` of the modal context.
 */
import { FlexTitle, Icon, Touchable, useComponentsTheme, useModalContext, Wrapper } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { openPanel } from '@/shared/presence/openPanel';
import { ModalRefundOperations } from './ModalRefundOperations';
import { useRefundOperations } from './useRefundOperations';

/** Link to the amounts that the bank paid back. Hidden if there are none. */
export const RefundOperations = observer(({ idTechniquePourMobile }: { idTechniquePourMobile: string }) => {
  // The bank can leave out an empty list, so the fallback keeps the length check below from
  // failing on a missing one.
  const refunds = useRefundOperations(idTechniquePourMobile, ({ donnees }) => donnees.operations ?? []);
  const { common, iconColor } = useComponentsTheme().components;
  const { closeModal } = useModalContext();

  // Loading and failure hide the row too, so it only appears once at least one refund is known.
  if (!RemoteData.isSuccess(refunds) || refunds.value.length === 0) {
    return null;
  }
  // The panel's own icon is hidden because `ModalRefundOperations` brings a close button.
  const open = () =>
    openPanel({
      uniqueID: 'PRI_ModalRefundOperations',
      contentProps: { isCloseIconHidden: true, innerStyle: styles.panel },
      modalChildren: <ModalRefundOperations closeModal={closeModal} />,
    });
  return (
    <Wrapper kind="large" marginHorizontal>
      <Touchable onPress={open} style={[styles.row, common.border.light]}>
        <Icon name="picto_info" size={24} />
        <FlexTitle kind="semi" accessibilityRole="text">
          Voir mes opérations de remboursement
        </FlexTitle>
        <Icon name="ico_chevron_right" size={24} color={iconColor.dark} />
      </Touchable>
    </Wrapper>
  );
});

/**
 * At 80% of the height, the panel leaves room above it for that button.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'solid',
    borderRadius: 4,
  },
  panel: { height: '80%', paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 },
});
