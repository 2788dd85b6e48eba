import { loadFonts } from '@zq/components';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { FirstAccess } from '@/navigation/RootNavigator';
import { createRootStore } from '@/store/RootStore';
import { remoteConfigStart } from '@/remote-config';
import { App } from './App';
import { storedDataStart } from './migrateStoredData';
import { setupSocle } from './setupSocle';

// Modules run when they are first used, so the order of the start stands here, as calls.
setupSocle(createRootStore());
storedDataStart.begin();
remoteConfigStart.begin();
void loadFonts();
FirstAccess.preload().catch(() => {});

AppRegistry.registerComponent('zqmobile', () => App);
registerRootComponent(App);
