/*
 * Connects the profile routes to screens whose code loads on demand through `lazyScreen`. The rows
 * at the end are what the navigation stack takes from here. The list of profiles stands under two
 * routes with one component, which tells them apart by the route name.
 */
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import type { ScreenProps } from '@/shared/navigation/routes';
import type { StackRow } from '@/shared/navigation/stackScreens';
import { rootStore } from '@/shared/store/access';

/**
 * Wrapped so that the screen receives `cleanUp`. The store is looked up when `cleanUp` runs, not
 * when the screen loads.
 */
const AddProfile = lazyScreen(() =>
  import('./AddProfileScreen').then(({ AddProfileScreen }) => (props: ScreenProps<'ADD_PROFILE'>) => (
    <AddProfileScreen {...props} cleanUp={() => rootStore().resetAll()} />
  )),
);
const RenameProfile = lazyScreen(() =>
  import('./RenameProfileScreen').then((module) => module.RenameProfileScreen),
);
const DeleteProfile = lazyScreen(() =>
  import('./DeleteProfileScreen').then((module) => module.DeleteProfileScreen),
);
const Profiles = lazyScreen(() => import('./ProfilesScreen').then((module) => module.ProfilesScreen), {
  // Preloads the three screens that customers can reach from the list, so that opening one needn't
  // wait for its code.
  next: () => Promise.all([AddProfile.preload(), RenameProfile.preload(), DeleteProfile.preload()]),
});

/** Screens for the customers who share this device. */
export const profileRows: StackRow[] = [
  { route: MultiProfileRoutes.PROFILE_LIST, screen: Profiles, options: { title: 'Mes identifiants' } },
  { route: MultiProfileRoutes.ADD_PROFILE, screen: AddProfile, options: { title: 'Ajouter un identifiant' } },
  {
    route: MultiProfileRoutes.RENAME_PROFILE,
    screen: RenameProfile,
    options: { title: 'Renommer mes identifiants' },
  },
  {
    route: MultiProfileRoutes.DELETE_PROFILE,
    screen: DeleteProfile,
    options: { title: 'Supprimer des identifiants' },
  },
  {
    route: MultiProfileRoutes.PROFILE_LIST_BEFORE_GAUGE,
    screen: Profiles,
    options: { title: 'Mes identifiants' },
  },
];
