/*
 * Builds the home stack of two screens, the home page and the operations list, each under a header
 * of its own. Both headers are lazy pieces, which draw nothing while their code is missing. Each
 * screen therefore waits for its header's code inside its own load function, and a failure of
 * either import makes the whole screen fail and offer a retry.
 */
import { lazyPiece, lazyScreen } from './lazyScreen';
import { Routes } from './routes';
import { makeStack, redHeader } from './stackScreens';

const HomeHeader = lazyPiece(() =>
  import('@/home/header/HeaderWithTopTabBar').then((module) => module.HeaderWithTopTabBar),
);
const OperationsHeader = lazyPiece(() =>
  import('@/operations/HeaderSearchOperations').then((module) => module.HeaderSearchOperations),
);

// A screen without its header would have no way back: the two arrive, or fail, together.
export const HomeNavigator = makeStack(
  [
    {
      route: Routes.HomeHub,
      screen: lazyScreen(async () => {
        // Only the first result is used: preload gives no component, it just makes sure that
        // HomeHeader can draw at once.
        const [{ Accueil }] = await Promise.all([import('@/home/Accueil'), HomeHeader.preload()]);
        return Accueil;
      }),
      options: { headerShown: true, headerTransparent: true, header: (props) => <HomeHeader {...props} /> },
    },
    {
      route: Routes.OperationsDetail,
      screen: lazyScreen(async () => {
        // If the header fails while the list arrives, this rejects as well, and a retry runs both
        // requests again.
        const [{ TabsListOperations }] = await Promise.all([
          import('@/operations/TabsListOperations'),
          OperationsHeader.preload(),
        ]);
        return TabsListOperations;
      }),
      // The keys after the spread win over those of redHeader, so their order matters: the
      // background is cleared and the header drawn by OperationsHeader.
      options: (context) => ({
        ...redHeader(context),
        headerShown: true,
        headerTransparent: false,
        headerBackground: undefined,
        header: (props) => <OperationsHeader {...props} />,
      }),
    },
  ],
  'home',
  Routes.HomeHub,
);
