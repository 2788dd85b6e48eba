/*
 * Sets up the tab navigator with the floating bar and a header common to both screens. Pressing a
 * tab records a click, and pressing the scanner tab also changes the entry type in the store,
 * which the screens read for their own events.
 */
import {
  createBottomTabNavigator,
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { sendTrackClick } from '../tracking';
import { UseCaseEntryType } from '../WeroStore';
import { areaHeader } from './areaHeader';
import { ScannerQrCodeBottomTabBar } from './ScannerQrCodeBottomTabBar';
import { WeroMyQrCodeScreen } from './WeroMyQrCodeScreen';
import { WeroScannerScreen } from './WeroScannerScreen';

const Tabs = createBottomTabNavigator<Record<string, object | undefined>>();

/**
 * Renders the bar as an element and doesn't call it as a function, so its hooks belong to a
 * component of its own.
 */
const drawBar = (props: BottomTabBarProps) => <ScannerQrCodeBottomTabBar {...props} />;

/** Two tabs: the scanner, and the customer's own QR codes. */
export const ScannerQrCodeScreensConfigTabs = () => {
  const { weroStore } = useStores();
  // Keeps the entry type from the first render. A press on the scanner tab overwrites the one in
  // the store, but the clicks on the tabs go on reporting how the customer first came in.
  const [useCaseEntryTracking] = useState(weroStore.useCaseEntryTracking);
  const track = (button: string) =>
    sendTrackClick('ClickWeroScanQrCode', {
      eventName: `clic-sur-${button}`,
      nbItems: 0,
      useCaseEntryTracking,
    });

  return (
    <Tabs.Navigator
      backBehavior="none"
      tabBar={drawBar}
      screenOptions={({ navigation }) => ({
        ...(areaHeader({ navigation: navigation as unknown as Navigation }) as BottomTabNavigationOptions),
        title: 'QR Code Wero',
      })}
    >
      <Tabs.Screen
        name={Routes.WeroScannerQrCode}
        // The type of `Tabs` doesn't know the parameters of each screen.
        component={WeroScannerScreen as React.ComponentType<object>}
        options={{ tabBarLabel: 'Scanner' }}
        listeners={{
          // Also runs when the scanner is already selected, since the bar emits the event before
          // it looks at the selection.
          tabPress: () => {
            weroStore.setUseCaseEntryTracking(UseCaseEntryType.SCAN_QR_CODE_IN_APP);
            track('scanner');
          },
        }}
      />
      <Tabs.Screen
        name={Routes.WeroMyQrCode}
        component={WeroMyQrCodeScreen}
        options={{ tabBarLabel: 'Afficher' }}
        listeners={{ tabPress: () => track('afficher') }}
      />
    </Tabs.Navigator>
  );
};
