/*
 * Renders the details of an order with small made-up records and checks the texts that the
 * customer reads: amount, reason for a refusal and account numbers.
 */
import { render, screen } from '@testing-library/react-native';
import type { OrderDetail } from '../services/records';
import { OrderDetailContent } from './OrderDetailContent';

/**
 * Holds only a few fields, hence the cast. Each test spreads it and adds what it needs.
 */
const order = {
  statut: 'TRAITE',
  typeVirement: 'SCT',
  ibanEmetteur: '',
  ibanBeneficiaire: '',
} as OrderDetail;

// 15 050 with 2 decimals is 150.50, so the pattern for a digit, a comma and two digits matches one
// text. With `null` it must match none.
test.each([
  [{ valeurMontant: 15_050, codeDecimalisation: 2 }, 1],
  [null, 0],
])(
  'an order with the amount %j shows %i amounts, because a missing one isn’t 0',
  (montantVirement, count) => {
    render(<OrderDetailContent detail={{ ...order, montantVirement }} listItemsToDisplay={[]} />);
    expect(screen.queryAllByText(/\d,\d\d/).length).toBe(count);
  },
);

// The reason arrives with HTML tags, and the expected text has none.
test('says why the bank refused an order', () => {
  const refusal = { statut: 'REFUSE', codeRejet: 'AC04', libelleMotifRejet: 'Le compte est <b>clos</b>.' };
  render(<OrderDetailContent detail={{ ...order, ...refusal }} listItemsToDisplay={[]} />);
  expect(screen.getByText('Le compte est clos.')).toBeOnTheScreen();
});

// The expected numbers are split after four characters, so FR761 reads "FR76 1".
test('shows the number of each account, first of the one that pays', () => {
  const numbers = { ibanEmetteur: 'FR761', ibanBeneficiaire: 'FR762' };
  render(<OrderDetailContent detail={{ ...order, ...numbers }} listItemsToDisplay={[]} />);
  expect(screen.getAllByText(/^FR76/).map(({ props }) => props.children)).toEqual(['FR76 1', 'FR76 2']);
});
