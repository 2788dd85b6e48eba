/*
 * Draws two tiles that both close the sheet before they act. One opens the `SSE_INFO` route, and
 * the other clears data on the device and then goes to the entry route of the app.
 */
import { Wrapper, dismissSheet } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { useClearDeviceData } from '@/developer/useClearDeviceData';
import { OobRoutes } from '@/navigation/packageRoutes';
import { Routes } from '@/navigation/routes';
import { TilesTitle } from '@/others/helpAndUrgencyLinks';
import { LinkTile } from './LinkTile';

/** No customer sees them. */
export const TesterTiles = () => {
  const clearDeviceData = useClearDeviceData();
  return (
    <Wrapper marginHorizontal style={{ marginTop: 16, gap: 16 }}>
      <LinkTile
        icon="ico_terminal"
        title={TilesTitle.SHOW_SEA_TERMINAL_INFO}
        onPress={() => {
          dismissSheet();
          ReactNavigationHelper.navigate(OobRoutes.SSE_INFO);
        }}
      />
      <LinkTile
        icon="ico_message"
        title={TilesTitle.CLEAR_DATA}
        onPress={() => {
          // The clearing starts before the navigation, and nothing here waits for a result of it.
          dismissSheet();
          clearDeviceData();
          ReactNavigationHelper.navigate(Routes.AppEntryLoading);
        }}
      />
    </Wrapper>
  );
};
