import { lazyPiece, lazyScreen } from './lazyScreen';
import { Routes } from './routes';
import { makeStack, redHeader } from './stackScreens';

const HomeHeader = lazyPiece(() =>
  import('@/home/header/HeaderWithTopTabBar').then((module) => module.HeaderWithTopTabBar),
);
const OperationsHeader = lazyPiece(() =>
  import('@/operations/HeaderSearchOperations').then((module) => module.HeaderSearchOperations),
);

export const HomeNavigator = makeStack(
  [
    {
      route: Routes.HomeHub,
      screen: lazyScreen(() => import('@/home/Accueil').then((module) => module.Accueil)),
      options: { headerShown: true, headerTransparent: true, header: (props) => <HomeHeader {...props} /> },
    },
    {
      route: Routes.OperationsDetail,
      screen: lazyScreen(() =>
        import('@/operations/TabsListOperations').then((module) => module.TabsListOperations),
      ),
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
