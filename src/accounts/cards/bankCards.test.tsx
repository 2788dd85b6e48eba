/*
 * Renders one card item or a list of cards, and checks which amounts appear and where a press
 * leads. The tests start from one immediate-debit card and change the fields that matter. Settings
 * from remoteConfig are put in place before rendering, and navigation is replaced by a spy whose
 * calls are compared.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ReactNavigationHelper } from '@zq/core';
import type { Carte } from '@/accounts/prestation';
import { atHub } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { BankCardItem } from './BankCardItem';
import { BankCardList } from './BankCardList';

const card: Carte = {
  idTechnique: 'c+/=',
  labelToDisplay: 'Carte Premier',
  numeroCompteFormate: '4821',
  numeroCarteTechnique: 'n%3D',
  regroupementProduits: 'CARTE_CVP',
  etatCarte: 'AFFICHE',
  carteDebitDiffere: false,
  montantProchaineEcheance: -309.76,
};

test.each([
  ['hides the amount under its account', false, 0],
  ['shows the amount of a former monthly debit', true, 1],
])('an immediate-debit card %s', (_, isAgregat, count) => {
  render(<BankCardItem carte={card} isAgregat={isAgregat} />);
  // queryAllByText returns an empty list where getAllByText would throw, so the same line can
  // check for 0 and for 1.
  expect(screen.queryAllByText('- 309,76 €')).toHaveLength(count);
});

const deferredCard: Carte = {
  ...card,
  carteDebitDiffere: true,
  dateProchaineEcheanceFormatee: '31/01/2027',
  dateProchaineEcheanceMoisSuivantFormatee: '28/02/2027',
};

// With both debits shown, the first amount is their sum: 309.76 + 39.90 = 349.66.
test.each([
  ['its next debit', false, ['- 309,76 €']],
  ['the sum of its two debits and the next one', true, ['- 349,66 €', '- 309,76 €']],
])('a deferred-debit card shows %s', async (_, showsBoth, amounts) => {
  await remoteConfig.setDefaults({ display_double_encours_cdd: showsBoth });
  render(<BankCardItem carte={{ ...deferredCard, montantProchaineEcheanceMoisSuivant: -39.9 }} />);
  // Counts every text with a euro sign, so an amount too many fails the test as well.
  expect(screen.getAllByText(/€/)).toHaveLength(amounts.length);
  amounts.forEach((amount) => expect(screen.getByText(amount)).toBeOnTheScreen());
});

test('shows no 0 € for debits whose amounts the bank leaves out', async () => {
  await remoteConfig.setDefaults({ display_double_encours_cdd: true });
  // Neither amount is known: the first is null, and deferredCard has no amount for the following
  // month.
  render(<BankCardItem carte={{ ...deferredCard, montantProchaineEcheance: null }} />);
  expect(screen.getByText('Dont débité le 31/01/2027')).toBeOnTheScreen();
  expect(screen.getAllByText('En cours de traitement €')).toHaveLength(2);
});

afterEach(() => jest.restoreAllMocks());

const hub = atHub(Routes.Cartes);

test.each<[string, Partial<Carte>, unknown[]]>([
  ['its own page', {}, [[Routes.CardDetail, expect.anything()]]],
  [
    'the tab of the cards if its technical number is missing',
    { numeroCarteTechnique: null },
    [[hub.name, hub.params]],
  ],
  ['nothing while it is unavailable', { numeroCarteTechnique: null, etatCarte: 'INDISPONIBLE' }, []],
])('a press on a card opens %s', (_, changes, places) => {
  const navigate = jest.spyOn(ReactNavigationHelper, 'navigate').mockImplementation(() => {});
  render(<BankCardList cartes={[{ ...card, ...changes }]} />);
  fireEvent.press(screen.getByText('Carte Premier'));
  // Compares the whole list of calls, so an empty list proves that the press opened nothing.
  expect(navigate.mock.calls).toEqual(places);
});
