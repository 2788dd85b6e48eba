import { getHeaderCameraNavigationOptions, handleNavigationBackPress } from '@/navigation/header';
import type { Navigation } from '@/navigation/routes';

/** White over the camera's picture, dark over a page. */
export const areaHeader = ({
  navigation,
  isOverPicture = false,
}: {
  navigation: Navigation;
  isOverPicture?: boolean;
}) =>
  getHeaderCameraNavigationOptions({
    onBackPress: handleNavigationBackPress(navigation),
    kind: isOverPicture ? undefined : 'dark',
  });
