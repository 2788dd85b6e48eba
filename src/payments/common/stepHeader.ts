import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { lightTheme } from '@zq/components';
import { getDefaultHeaderNavigationOptions, handleNavigationBackPress } from '@/shared/navigation/header';
import type { ScreenContext } from '@/shared/navigation/stackScreens';

/** The steps of a payment have their titles in the page; a cross leads out of all of them. */
export const stepHeader =
  (headerRight: NativeStackNavigationOptions['headerRight']) =>
  ({ navigation }: Pick<ScreenContext, 'navigation'>): NativeStackNavigationOptions => ({
    ...getDefaultHeaderNavigationOptions({
      onBackPress: handleNavigationBackPress(navigation),
      kind: 'dark',
    }),
    headerShown: true,
    headerStyle: lightTheme.components.common.page.default,
    title: '',
    headerRight,
  });
