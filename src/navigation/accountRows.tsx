import { lazyPiece, lazyScreen } from './lazyScreen';
import { Routes } from './routes';
import type { StackRow } from './stackScreens';

const RibHeader = lazyPiece(() => import('@/accounts/rib/RibHeader').then((module) => module.RibHeader));

export const RIB: StackRow = {
  route: Routes.RIB,
  screen: lazyScreen(() => import('@/accounts/rib/RIBScreen').then((module) => module.RIBScreen)),
  options: ({ route }) => ({
    title: 'RIB',
    headerTitle: ({ children }) => (
      <RibHeader idTechnique={route.params?.idTechnique as string | undefined}>{children}</RibHeader>
    ),
  }),
};

export const AccountCharacteristic: StackRow = {
  route: Routes.AccountCharacteristic,
  screen: lazyScreen(() =>
    import('@/characteristics/AccountCharacteristicsScreen').then(
      (module) => module.AccountCharacteristicsScreen,
    ),
  ),
  options: { title: 'Caractéristiques' },
};
