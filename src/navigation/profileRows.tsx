/*
 * Turns four lazily imported profile screens into five stack rows. The list screen serves two
 * routes, so a change to it shows in both. Loading is chained: the list names the add, rename and
 * delete screens as what to preload next.
 */
import { rootStore } from '@/store/access';
import { lazyScreen } from './lazyScreen';
import { MultiProfileRoutes } from './packageRoutes';
import type { ScreenProps } from './routes';
import type { StackRow } from './stackScreens';

/**
 * The wrapping component is made once the import resolves, not while drawing, so its identity
 * holds between renders. cleanUp comes after the spread props, so a caller's own cleanUp cannot
 * replace it, and the store is looked up when cleanUp runs.
 */
const AddProfile = lazyScreen(() =>
  import('@/profiles/AddProfileScreen').then(
    ({ AddProfileScreen }) =>
      (props: ScreenProps<'ADD_PROFILE'>) => (
        <AddProfileScreen {...props} cleanUp={() => rootStore().resetAll()} />
      ),
  ),
);
const RenameProfile = lazyScreen(() =>
  import('@/profiles/RenameProfileScreen').then((module) => module.RenameProfileScreen),
);
const DeleteProfile = lazyScreen(() =>
  import('@/profiles/DeleteProfileScreen').then((module) => module.DeleteProfileScreen),
);
const Profiles = lazyScreen(
  () => import('@/profiles/ProfilesScreen').then((module) => module.ProfilesScreen),
  { next: () => Promise.all([AddProfile.preload(), RenameProfile.preload(), DeleteProfile.preload()]) },
);

/** The customers who share this device. */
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
