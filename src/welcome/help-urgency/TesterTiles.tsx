/*
 * Offers two tools for testing, each of which dismisses the sheet before it navigates. The
 * environment isn't checked here: `HelpUrgencyModalContent` decides whether to render the tiles.
 */
import { Wrapper, dismissSheet } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { useClearDeviceData } from '@/menu/developer/useClearDeviceData';
import { TilesTitle } from '@/menu/others/helpAndUrgencyLinks';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { LinkTile } from './LinkTile';

/** Tiles for testers. Customers never see them. */
export const TesterTiles = () => {
  // A hook, so it has to be called during render. The press handler below calls the function that
  // it returns.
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
          dismissSheet();
          // Comes before the navigation, so that the app's entry route opens after the clearing
          // has been requested.
          clearDeviceData();
          ReactNavigationHelper.navigate(Routes.AppEntryLoading);
        }}
      />
    </Wrapper>
  );
};
