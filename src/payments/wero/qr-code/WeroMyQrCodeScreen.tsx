import { useHeaderHeight } from '@react-navigation/elements';
import { useFocusEffect } from '@react-navigation/native';
import { BETWEEN_THE_BARS, Page, StyledReverseScrollView } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { openInTransfers } from '@/payments/common/navigation';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { RemotePart } from '../components/RemotePart';
import { hasWeroReason } from '../services/errors';
import { MyQrCodes } from './MyQrCodes';
import { BAR_ROOM } from './ScannerQrCodeBottomTabBar';
import { useWeroListQrCode } from './useWeroListQrCode';

/** The customer's own QR codes, one for each of their Wero accounts. */
export const WeroMyQrCodeScreen = observer(() => {
  const [codes, retry] = useWeroListQrCode();
  const paddingTop = useHeaderHeight();
  // The carousel of codes uses the full width. A skeleton or an error needs margins.
  const paddingHorizontal = RemoteData.isSuccess(codes) ? 0 : 16;
  const isSettingUpNeeded =
    RemoteData.isFailure(codes) && hasWeroReason(codes.error, 'err_func_109', 'err_func_110');
  return (
    <Page isWide forceInset={BETWEEN_THE_BARS}>
      {isSettingUpNeeded ? (
        <SettingsDetour />
      ) : (
        <StyledReverseScrollView
          contentContainerStyle={{ paddingTop, paddingHorizontal, paddingBottom: BAR_ROOM }}
        >
          <RemotePart data={codes} onRetry={retry}>
            {(list) => <MyQrCodes codes={list} />}
          </RemotePart>
        </StyledReverseScrollView>
      )}
    </Page>
  );
});

/**
 * Opens the settings, because no account is set up for Wero. Also clears the lists of accounts, because the
 * customer may add one there.
 */
const SettingsDetour = () => {
  const rootStore = useStores();
  useFocusEffect(
    useCallback(() => {
      openInTransfers(Routes.WeroSettings);
      return rootStore.resetAfterSettingsWero;
    }, [rootStore]),
  );
  return null;
};
