/*
 * Defines the rows for the pages under an account: RIB, characteristics, product detail and life
 * insurance. Each is exported singly, so a stack can pick the ones it needs. Where a header
 * depends on the account, the options are a function that reads the route's parameters and hands
 * the identifier to the header component.
 */
import { AccountHeaderTitle } from '@/accounts/AccountHeaderTitle';
import { lazyPiece, lazyScreen } from './lazyScreen';
import { Routes } from './routes';
import type { StackRow } from './stackScreens';

/**
 * The RIB screen does not wait for this piece, so the title may be blank for a moment until its
 * code arrives.
 */
const RibHeader = lazyPiece(() => import('@/accounts/rib/RibHeader').then((module) => module.RibHeader));
/**
 * The same holds for the menu: the right side of the header stays empty until it has loaded.
 */
const ProductMenu = lazyPiece(() => import('@/abm/ProductMenu').then((module) => module.ProductMenu));

/**
 * Describes what the headers expect among the route's parameters. Nothing checks it at run time,
 * so both fields are optional.
 */
type Named = { idTechnique?: string; typePrestation?: string };

export const RIB: StackRow = {
  route: Routes.RIB,
  screen: lazyScreen(() => import('@/accounts/rib/RIBScreen').then((module) => module.RIBScreen)),
  options: ({ route }) => ({
    title: 'RIB',
    // The children are the title set above, which React Navigation passes in, so the text 'RIB' is
    // written in one place.
    headerTitle: ({ children }) => (
      <RibHeader idTechnique={(route.params as Named | undefined)?.idTechnique}>{children}</RibHeader>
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

export const ABMDetails: StackRow = {
  route: Routes.ABMDetails,
  screen: lazyScreen(() => import('@/abm/ABMOperations').then((module) => module.ABMOperations)),
  options: ({ route }) => {
    // The fallback matters: destructuring undefined would throw when the page is opened without
    // parameters.
    const { idTechnique, typePrestation }: Named = route.params ?? {};
    return {
      title: 'Détail',
      // AccountHeaderTitle is imported directly and not lazily, so the title is drawn with the
      // header at once.
      headerTitle: () => <AccountHeaderTitle idTechnique={idTechnique} />,
      headerRight: () => <ProductMenu idTechnique={idTechnique} typePrestation={typePrestation} />,
    };
  },
};

export const ABMCharacteristics: StackRow = {
  route: Routes.ABMCharacteristics,
  screen: lazyScreen(() => import('@/abm/ABMCharacteristics').then((module) => module.ABMCharacteristics)),
  options: { title: 'Caractéristiques' },
};

/** A page that an account's detail leads to. */
export const LifeInsuranceAction: StackRow = {
  route: Routes.LifeInsuranceAction,
  screen: lazyScreen(() => import('@/abm/ProductPage').then((module) => module.ProductPage)),
  options: { title: '' },
};
