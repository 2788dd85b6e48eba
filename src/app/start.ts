import { loadFonts } from '@zq/components';
import { storage } from '@zq/core';
import { registerRootComponent } from 'expo';
import { AppRegistry, LogBox, Platform } from 'react-native';
import { shouldCmpBeDisplayed } from '@/analytics';
import { usualStart } from '@/entry/chooseDestination';
import { CmpMain, FirstAccess, FirstOnboarding, GaugeHome } from '@/navigation/RootNavigator';
import { createRootStore } from '@/store/RootStore';
import { getCmpRemoteConfig, remoteConfigStart } from '@/remote-config';
import { App } from './App';
import { storedDataStart } from './migrateStoredData';
import { setupSocle } from './setupSocle';

// Modules run when they are first used, so the order of the start stands here, as calls.
setupSocle(createRootStore());
const preparation = Promise.all([storedDataStart.begin(), remoteConfigStart.begin()]);
void loadFonts();
preloadFirstScreen().catch(() => {});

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
