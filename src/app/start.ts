import { keepLastLines } from '@zq/components';
import { clearOldPdfFiles, holdRequestsOfStart, startTask, storage } from '@zq/core';
import {
  clearPagePhotos,
  emptyFolder,
  filePickers,
  files,
  limitRequests,
  recogniseFoldingPhone,
  reportUnhandledPromises,
  splashScreen,
} from '@zq/platform';
import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { AppRegistry, LogBox, Platform } from 'react-native';
import { shouldCmpBeDisplayed } from '@/shared/analytics';
import { getCmpRemoteConfig, remoteConfigStart } from '@/shared/remote-config';
import { App, fontsStart } from './App';
import { usualStart } from './entry/chooseDestination';
import { storedDataStart } from './migrateStoredData';
import { CmpMain, FirstAccess, FirstOnboarding, GaugeHome } from './navigation/RootNavigator';
import { setupSocle } from './setupSocle';
import { createRootStore } from './store/RootStore';

// Modules only run when they are first used, so the steps of the start are calls in this order.
reportUnhandledPromises();
splashScreen.keep();
limitRequests();
keepLastLines();
holdRequestsOfStart();
setupSocle(createRootStore());
const deviceStart = startTask(recogniseFoldingPhone);
const preparation = Promise.all([
  deviceStart.begin(),
  storedDataStart.begin(),
  remoteConfigStart.begin(),
  fontsStart.begin(),
  preloadFirstScreen().catch(() => {}),
]);

// Sign-in screens get functions as parameters. This does no harm, because the navigation state is never
// stored.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

AppRegistry.registerComponent('zqmobile', () => Application);
if (Platform.OS === 'web') {
  // A browser draws the application as soon as it is registered. If everything is ready by then, it only
  // draws once.
  const patience = new Promise((resolve) => setTimeout(resolve, 300));
  void Promise.race([preparation, patience]).then(() => registerRootComponent(Application));
} else {
  registerRootComponent(Application);
  // The first screen doesn't wait for the code that this needs.
  void preparation.then(() => setTimeout(deleteFilesOfEarlierRun, 300));
}

/**
 * Draws nothing until a folding phone is recognised. A module that reads `IS_TABLET` as it loads would keep the
 * wrong value.
 */
function Application() {
  return deviceStart.useIsDone() ? createElement(App) : null;
}

/**
 * Deletes the documents and photos of a customer who left without signing out. On some Android phones, other
 * applications can read the photos. An iPhone also keeps a picture of each contact that the customer could pay.
 */
function deleteFilesOfEarlierRun() {
  void clearOldPdfFiles();
  void clearPagePhotos();
  void filePickers.clearCopies();
  void emptyFolder(`${files.cacheFolder}/Contacts`);
}

/** Loads the screen that the entry screen will most likely choose. */
async function preloadFirstScreen() {
  if (storage.Global.getItem('playOnboarding', true)) {
    return FirstOnboarding.preload();
  }
  if (await shouldCmpBeDisplayed(getCmpRemoteConfig())) {
    return CmpMain.preload();
  }
  return { GaugeHome, FirstAccessSection: FirstAccess }[usualStart()].preload();
}
