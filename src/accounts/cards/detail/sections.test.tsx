/*
 * Renders sections of the card page with small hand-made cards and checks what the customer reads
 * and can press. The fixtures at the top are shared and aren't changed: a test that needs another
 * state makes a copy. The cases cover the discount threshold, the split of withdrawals and the
 * effect of a card that is locked or stopped.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import type { Card } from '../model';
import { DoubleAdvantage } from './DoubleAdvantage';
import { OppositionPhone } from './OppositionPhone';
import { OutstandingAmount } from './OutstandingAmount';
import { WithdrawalLimit } from './WithdrawalLimit';
import { getWithdrawalWording } from './wording';

/**
 * Handles whole amounts only and adds no thousands separator: 8000 becomes "8000,00", the form
 * that the first test looks for.
 */
const amount = (valeurMontant: number) => ({
  valeurMontant,
  formattedValeurMontant: `${valeurMontant},00`,
  devise: { id: 'EUR', symbole: '€' },
});

/**
 * The cast lets the fixture leave out fields of Card, so a section that starts to read another
 * field gets undefined here without a type error.
 */
const card = {
  aliasCarte: 'a',
  typeCarte: { id: 'visa_business', libelle: 'Visa Business' },
  statutId: 'active',
  verrouillee: false,
  jourEcheance: 10,
  montantEncours: amount(120),
} as Card;

/**
 * The changes are spread last, so they win over the base card and even over the advantage itself.
 */
const withAdvantage = (spent: number, changes: Partial<Card> = {}): Card => ({
  ...card,
  doubleAvantage: {
    pourcentageReductionCalypoPro: 12.5,
    pourcentageReductionSuppl: 25,
    montantDepenses: amount(spent),
    montantSeuilDepenses: amount(8000),
    dateRazComptabilisation: '01/09/2027',
    dateDebutComptabilisation: '01/09/2026',
    dateMontantDepenses: '30/12/2026',
  },
  ...changes,
});

test('shows the second discount from the threshold on, and opens its terms only for a card in use', () => {
  const openTerms = jest.fn();
  const show = (shown: Card) => themeWrapper(<DoubleAdvantage card={shown} onPressCGV={openTerms} />);
  // 7999 is one below the threshold of 8000 and the next render uses exactly 8000, which proves
  // that the threshold itself counts as reached.
  const { rerender } = render(show(withAdvantage(7999)));
  expect(screen.getByTestId('AdvantageTargetMissed')).toHaveTextContent(/Dès 8000,00 €/);
  expect(screen.getByText(/réduction de 12.5% sur la cotisation/)).toBeOnTheScreen();
  fireEvent.press(screen.getByText('conditions générales du Programme de Fidélité Calypo PRO'));
  expect(openTerms).toHaveBeenCalledTimes(1);

  rerender(show(withAdvantage(8000, { statutId: 'opposition' })));
  expect(screen.getByText('Objectif atteint !')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('conditions générales du Programme de Fidélité Calypo PRO'));
  // The mock is shared by all renders of this test, so a count that is still 1 shows that the
  // press on the stopped card had no effect.
  expect(openTerms).toHaveBeenCalledTimes(1);

  // The base card has no doubleAvantage, so the section must show nothing.
  rerender(show(card));
  expect(screen.queryByText(/Double avantage/)).toBeNull();
});

test('shows how much can be withdrawn at the machines of the bank, and how much at others', () => {
  const ceilings = {
    montantAutorisationRetraitZQ: amount(900),
    montantRetraitEtranger: amount(500),
    montantRetraitInterBancaire: amount(300),
  };
  const wording = getWithdrawalWording(null, false);
  render(themeWrapper(<WithdrawalLimit card={card} plafondCard={ceilings} constants={wording} />));
  expect(screen.getByRole('header', { name: wording.title })).toBeOnTheScreen();
  // The pattern is anchored at the start, so the test fails if an amount stands beside the wrong
  // place.
  expect(screen.getByText(/par jour aux distributeurs ZQ/)).toHaveTextContent(/^• 500,00 €/);
  expect(screen.getByText(/aux distributeurs des autres banques/)).toHaveTextContent(/^• 300,00 €/);
});

test('disables the phone number for a locked card, but still shows its next debit', () => {
  const oppose = jest.fn();
  const locked = { ...card, verrouillee: true };
  render(
    themeWrapper(
      <>
        <OppositionPhone card={locked} phoneNumberToDisplay="09 00 00 00 00" onPressOpposition={oppose} />
        <OutstandingAmount card={locked} />
      </>,
    ),
  );
  fireEvent.press(screen.getByText('Faire opposition : 09 00 00 00 00'));
  expect(oppose).not.toHaveBeenCalled();
  expect(screen.getByText(/Date d'arrêté: 10 du mois/)).toBeOnTheScreen();
  // The tile receives the number 120 and the currency id, so this text doesn't come from the
  // formatted value in the fixture.
  expect(screen.getByText('120,00 €')).toBeOnTheScreen();
});
