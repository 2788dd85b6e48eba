import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { lightTheme } from '@zq/components';
import { TransferCloseButton } from '@/transfers/components/TransferCloseButton';
import { getDefaultHeaderNavigationOptions, handleNavigationBackPress } from './header';
import type { ScreenContext } from './stackScreens';

/** The steps of a transfer have their titles in the page; a cross leads out of all of them. */
export const wizardHeader = ({
  navigation,
}: Pick<ScreenContext, 'navigation'>): NativeStackNavigationOptions => ({
  ...getDefaultHeaderNavigationOptions({
    onBackPress: handleNavigationBackPress(navigation),
    kind: 'dark',
  }),
  headerShown: true,
  headerStyle: lightTheme.components.common.page.default,
  title: '',
  headerRight: () => <TransferCloseButton />,
});
