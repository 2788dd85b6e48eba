/*
 * Checks the amount form through what the customer types, sees and hears.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { AmountSuccess } from './AmountSuccess';

test('accepts an amount that is typed with Arabic digits, and shows it with Western ones', () => {
  const onValidate = jest.fn();
  render(<AmountSuccess amount="" buttonSubmitLabel="Valider le montant" onValidate={onValidate} />);
  // The Arabic digits and decimal sign become "12,5" in the field, while `onValidate` gets the
  // number 12.5.
  fireEvent.changeText(screen.getByLabelText('Montant'), '١٢٫٥');
  expect(screen.getByLabelText('Montant')).toHaveProp('value', '12,5');
  fireEvent.press(screen.getByRole('button', { name: 'Valider le montant' }));
  expect(onValidate).toHaveBeenCalledWith(12.5);
});

test('an iPhone says that the amount is wrong, and says it once while the customer goes on typing', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  render(<AmountSuccess amount="" buttonSubmitLabel="Valider le montant" onValidate={jest.fn()} />);
  // "1" is valid, "1x" brings the error and "1xy" keeps it, so three changes give one
  // announcement. The first argument of each call is compared, as the options come second.
  ['1', '1x', '1xy'].forEach((text) => fireEvent.changeText(screen.getByLabelText('Montant'), text));
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Montant incorrect.']);
});
