import { useHeaderHeight } from '@react-navigation/elements';
import { useFocusEffect } from '@react-navigation/native';
import { Page, StyledReverseScrollView } from '@zq/components';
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

/** The customer's own codes, one for each account that is set up for Wero. */
export const WeroMyQrCodeScreen = observer(() => {
  const [codes, retry] = useWeroListQrCode();
  const paddingTop = useHeaderHeight();
  // The codes pass by from edge to edge; whatever stands in their place does not.
  const paddingHorizontal = RemoteData.isSuccess(codes) ? 0 : 16;
  const isSettingUpNeeded =
    RemoteData.isFailure(codes) && hasWeroReason(codes.error, 'err_func_109', 'err_func_110');
  return (
    <Page isWide forceInset={{ top: 'never', bottom: 'always' }}>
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

/** No account is set up. There may be one when the customer comes back, so the lists are asked for anew. */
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
