/*
 * Checks which spaces of a text become no-break spaces, and that the text reaches the native
 * component as a single string.
 */
import { render, screen } from '@testing-library/react-native';
import { Paragraph } from './Paragraph';

// An underscore in the second column stands for a no-break space. The dates are there to show that
// their spaces stay ordinary ones, even next to an amount.
test.each([
  ['Code oublié ? Appelez-nous', 'Code oublié_? Appelez-nous'],
  ['Votre plafond de 5 000,00 EUR est atteint', 'Votre plafond de 5_000,00_EUR est atteint'],
  ['Solde : - 12 345,67 €', 'Solde_: -_12_345,67_€'],
  ['Le 05/03/2026 - 14:30', 'Le 05/03/2026 - 14:30'],
  ['Il reste 12 € au 31 12 2026', 'Il reste 12_€ au 31 12 2026'],
  ['Saisissez \n son adresse', 'Saisissez\nson adresse'],
])('keeps punctuation and amounts on one line: %s', (text, whole) => {
  render(<Paragraph testID="text">{text}</Paragraph>);
  expect(screen.getByTestId('text').props.children).toBe(whole.replaceAll('_', '\u00A0'));
});

// JSX passes these children as an array of strings and a number.
test('joins the parts of a text into one', () => {
  render(
    <Paragraph testID="text">
      Remboursements {'en attente'} : {5} €
    </Paragraph>,
  );
  expect(screen.getByTestId('text').props.children).toBe('Remboursements en attente\u00A0: 5\u00A0€');
});
