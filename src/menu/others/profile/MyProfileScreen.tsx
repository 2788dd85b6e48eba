/*
 * Turns a fixed list of entries into a column of tiles, each of which tracks the press and then
 * opens its route. One remote flag decides whether the entries marked as identity pages are shown.
 * Nothing in the component depends on a particular page, so another page needs only another entry.
 */
import { useNavigation } from '@react-navigation/native';
import { Page, StyledReverseScrollView, Wrapper, type IconName } from '@zq/components';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type Navigation, type RouteName } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { StyledRegularTile } from './StyledRegularTile';

/** Screen with links to the pages that show and change what the bank knows about the customer. */
export const MyProfileScreen = () => {
  const { navigate } = useNavigation<Navigation>();
  // Read on each render, so a change of the flag shows at the next one. If it is off, two of the
  // four tiles remain: tax residence and personal data.
  const isIdentityShown = remoteConfig.getBoolean('my_identity_and_contact_information_enabled');

  const open = ({ libelleEntree, route }: Entry) => {
    trackMyProfileClick(libelleEntree);
    navigate(route);
  };

  // An entry without the mark passes the filter whatever the flag says, because `!undefined` is
  // true.
  return (
    <Page>
      <StyledReverseScrollView>
        <Wrapper marginHorizontal marginVertical>
          {entries
            .filter(({ isIdentity }) => isIdentityShown || !isIdentity)
            .map((entry) => (
              <Wrapper key={entry.title} kind="regular">
                <StyledRegularTile
                  title={entry.title}
                  description={entry.description}
                  iconLeft={{ source: entry.icon, style: { width: 32, height: 32, marginRight: 16 } }}
                  iconRight={{ source: 'ico_chevron_right', style: { width: 32, height: 32 } }}
                  onPress={() => open(entry)}
                />
              </Wrapper>
            ))}
        </Wrapper>
      </StyledReverseScrollView>
    </Page>
  );
};

const trackMyProfileClick = (libelleEntree: string) => trackClickHere('MyProfileHub', { libelleEntree });

type Entry = {
  /**
   * Also the React key of the tile, so it must be unique in the list.
   */
  title: string;
  description: string;
  icon: IconName;
  /**
   * Value sent to analytics. It is separate from `title`, so that new wording on the screen leaves
   * the tracked value unchanged.
   */
  libelleEntree: string;
  /**
   * Opened without parameters, so it suits only pages that can do without them.
   */
  route: RouteName;
  /** True for pages that the remote configuration can hide. */
  isIdentity?: true;
};

/**
 * The tiles appear in this order. The component above can use the constant because it reads it
 * only when it renders, after the module has loaded.
 */
const entries: readonly Entry[] = [
  {
    title: 'Mon identité',
    description: 'Consulter les informations concernant votre identité',
    icon: 'ico_profile',
    libelleEntree: 'mon-identite',
    route: Routes.ProfilSituation,
    isIdentity: true,
  },
  {
    title: 'Mes coordonnées',
    description: 'Accéder à vos coordonnées (numéro...)',
    icon: 'ico_carte_identite',
    libelleEntree: 'mes-coordonnees',
    route: Routes.ProfilCoordonnees,
    isIdentity: true,
  },
  {
    title: 'Ma résidence fiscale',
    description: 'Gérer / Déclarer vos résidences fiscales',
    icon: 'ico_residence_fiscale',
    libelleEntree: 'ma-residence-fiscale',
    route: Routes.ResidenceFiscale,
  },
  {
    title: 'Gérer mes données personnelles',
    description: 'Exprimer vos préférences concernant la gestion de vos données personnelles',
    icon: 'ico_donnees_personnelles',
    libelleEntree: 'gerer-mes-donnees-personnelles',
    route: Routes.DonneesPersonnelles,
  },
];
