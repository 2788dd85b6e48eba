import { useTheme } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { getHeaderCameraNavigationOptions, handleNavigationBackPress } from '@/shared/navigation/header';
import type { Navigation } from '@/shared/navigation/routes';

/** White over the camera's picture, dark over a page. */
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

/** Hides what scrolls by under the title. */
const PageGround = () => (
  <View style={[StyleSheet.absoluteFill, useTheme().components.common.page.default]} />
);
