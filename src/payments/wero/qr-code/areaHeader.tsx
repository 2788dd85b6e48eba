import { useTheme } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { getHeaderCameraNavigationOptions, handleNavigationBackPress } from '@/shared/navigation/header';
import type { Navigation } from '@/shared/navigation/routes';

/** Returns the options of the header: white over the picture of the camera, dark over a page. */
export const areaHeader = ({
  navigation,
  isOverPicture = false,
}: {
  navigation: Navigation;
  isOverPicture?: boolean;
}) => ({
  ...getHeaderCameraNavigationOptions({
    onBackPress: handleNavigationBackPress(navigation),
    kind: isOverPicture ? undefined : 'dark',
  }),
  headerBackground: () => !isOverPicture && <PageGround />,
});

/** Background that hides the content scrolling behind the header. */
const PageGround = () => (
  <View style={[StyleSheet.absoluteFill, useTheme().components.common.page.default]} />
);
