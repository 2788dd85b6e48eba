import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { HeaderBackButton, SharedStatusBar, lightTheme } from '@zq/components';
import {
  getDefaultHeaderNavigationOptions,
  handleNavigationBackPress,
  headerButtonStyle,
} from '@/shared/navigation/header';
import type { ScreenContext } from '@/shared/navigation/stackScreens';

/**
 * Header of a payment's steps. Their titles stand in the page. The cross on the right leaves all steps at
 * once.
 */
export const stepHeader =
  (headerRight: NativeStackNavigationOptions['headerRight']) =>
  ({ navigation }: Pick<ScreenContext, 'navigation'>): NativeStackNavigationOptions => ({
    ...getDefaultHeaderNavigationOptions({ kind: 'dark' }),
    headerShown: true,
    headerStyle: lightTheme.components.common.page.default,
    title: '',
    headerLeft: () => (
      <>
        <SharedStatusBar />
        <HeaderBackButton
          kind="dark"
          style={headerButtonStyle}
          onPress={handleNavigationBackPress(navigation)}
        />
      </>
    ),
    headerRight,
  });
