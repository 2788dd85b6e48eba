import { storage } from '@zq/core';
import { limitRequests, splashScreen } from '@zq/platform';
import { registerRootComponent } from 'expo';
import { AppRegistry, LogBox, Platform } from 'react-native';
import { shouldCmpBeDisplayed } from '@/shared/analytics';
import { getCmpRemoteConfig, remoteConfigStart } from '@/shared/remote-config';
import { App, fontsStart } from './App';
import { usualStart } from './entry/chooseDestination';
import { storedDataStart } from './migrateStoredData';
import { CmpMain, FirstAccess, FirstOnboarding, GaugeHome } from './navigation/RootNavigator';
import { setupSocle } from './setupSocle';
import { createRootStore } from './store/RootStore';

// Modules run when they are first used, so the order of the start stands here, as calls.
splashScreen.keep();
limitRequests();
setupSocle(createRootStore());
const preparation = Promise.all([
  storedDataStart.begin(),
  remoteConfigStart.begin(),
  fontsStart.begin(),
  preloadFirstScreen().catch(() => {}),
]);

// Sign-in screens are given functions; no state of the navigation is ever kept and restored.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

AppRegistry.registerComponent('zqmobile', () => App);
if (Platform.OS === 'web') {
  // A browser draws the application as soon as it is registered. With everything ready it draws once, not twice.
  const patience = new Promise((resolve) => setTimeout(resolve, 300));
  void Promise.race([preparation, patience]).then(() => registerRootComponent(App));
} else {
  registerRootComponent(App);
}

/** The one that the entry screen will most likely choose. */
async function preloadFirstScreen() {
  if (storage.Global.getItem('playOnboarding', true)) {
    return FirstOnboarding.preload();
  }
  if (await shouldCmpBeDisplayed(getCmpRemoteConfig())) {
    return CmpMain.preload();
  }
  return { GaugeHome, FirstAccessSection: FirstAccess }[usualStart()].preload();
}
