/*
 * Describes the account pages as rows for the navigation stack, each with a route, a screen and
 * header options. The screens are passed as functions that call `import()`, so their modules load
 * only when those functions run. Options are a function of the route where the header needs its
 * parameters, and a plain object elsewhere.
 */
import { View } from 'react-native';
import { headerButtonStyle } from '@/shared/navigation/header';
import { lazyPiece, lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes } from '@/shared/navigation/routes';
import type { StackRow } from '@/shared/navigation/stackScreens';
import { AccountHeaderTitle } from './AccountHeaderTitle';

/**
 * Created once, outside the options. A lazy component created during a render would be a new type
 * each time, and React would mount it again.
 */
const RibHeader = lazyPiece(() => import('./rib/RibHeader').then((module) => module.RibHeader));
const ProductMenu = lazyPiece(() =>
  import('@/accounts/abm/ProductMenu').then((module) => module.ProductMenu),
);

/**
 * Both are optional, because a route can be opened without parameters.
 */
type Named = { idTechnique?: string; typePrestation?: string };

export const RIB: StackRow = {
  route: Routes.RIB,
  screen: lazyScreen(() => import('./rib/RIBScreen').then((module) => module.RIBScreen)),
  options: ({ route }) => ({
    title: 'RIB',
    // `children` is the title from these options, so "RIB" stands above the name of the account.
    headerTitle: ({ children }) => (
      <RibHeader idTechnique={(route.params as Named | undefined)?.idTechnique}>{children}</RibHeader>
    ),
  }),
};

export const AccountCharacteristic: StackRow = {
  route: Routes.AccountCharacteristic,
  screen: lazyScreen(() =>
    import('@/accounts/characteristics/AccountCharacteristicsScreen').then(
      (module) => module.AccountCharacteristicsScreen,
    ),
  ),
  options: { title: 'Caractéristiques' },
};

export const ABMDetails: StackRow = {
  route: Routes.ABMDetails,
  screen: lazyScreen(() => import('@/accounts/abm/ABMOperations').then((module) => module.ABMOperations)),
  options: ({ route }) => {
    const { idTechnique, typePrestation }: Named = route.params ?? {};
    return {
      title: 'Détail',
      // Ignores the title it could receive as `children`, so the account's name appears in the
      // header instead of "Détail".
      headerTitle: () => <AccountHeaderTitle idTechnique={idTechnique} />,
      headerRight: () => (
        <View style={headerButtonStyle}>
          <ProductMenu idTechnique={idTechnique} typePrestation={typePrestation} />
        </View>
      ),
    };
  },
};

export const ABMCharacteristics: StackRow = {
  route: Routes.ABMCharacteristics,
  screen: lazyScreen(() =>
    import('@/accounts/abm/ABMCharacteristics').then((module) => module.ABMCharacteristics),
  ),
  options: { title: 'Caractéristiques' },
};

/** Page of the bank that a button in the details of a product opens. */
export const LifeInsuranceAction: StackRow = {
  route: Routes.LifeInsuranceAction,
  screen: lazyScreen(() => import('@/accounts/abm/ProductPage').then((module) => module.ProductPage)),
  options: { title: '' },
};
