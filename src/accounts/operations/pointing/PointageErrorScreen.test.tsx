/*
 * Renders the page with made-up outcomes and checks which sections, counts and messages appear.
 * `show` wraps the page in the theme and passes only the route parameters, the one prop that the
 * page reads.
 */
import { render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import type { ScreenProps } from '@/shared/navigation/routes';
import { PointageErrorScreen } from './PointageErrorScreen';
import type { PointageOutcome } from './services';

const failure = (idOpe: string, montantFormate: string) => ({
  idOpe,
  libOpe: `BOULANGERIE ${idOpe}`,
  montantFormate,
  codeCategorie: '12',
});

const show = (params?: PointageOutcome) =>
  render(
    themeWrapper(<PointageErrorScreen {...({ route: { params } } as ScreenProps<'PointageRecapError'>)} />),
  );

it('lists the unchanged operations under the right title only', () => {
  show({
    operationsModifieesNonPointeesEnEchec: null,
    operationsModifieesPointeesEnEchec: [failure('1', '-12.50'), failure('2', 'inconnu')],
  });
  // Only the second list has entries, so its title appears and the title of the null list must
  // not.
  expect(screen.getByText('Liste des opérations non-dépointées')).toBeOnTheScreen();
  expect(screen.queryByText('Liste des opérations non pointées')).toBeNull();
  expect(screen.getByText('2 opérations')).toBeOnTheScreen();
  expect(screen.getByText('BOULANGERIE 2')).toBeOnTheScreen();
  // Operation 2 has the amount "inconnu", which isn't a number. Its row must still appear, without
  // NaN.
  expect(screen.queryByText(/NaN/)).toBeNull();
});

it('shows an empty list after a reload in a browser', () => {
  show();
  expect(screen.getByText("Vous n'avez aucune opération")).toBeOnTheScreen();
});
