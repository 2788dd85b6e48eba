/*
 * Types amounts with blanks, a decimal comma or a separator left at the end, and checks the text
 * that the caller receives. The limit lies above all these amounts.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { AmountItem } from './AmountItem';

test.each([
  ['1 2,50 ', '12.50'],
  ['12,', '12'],
  ['12.', '12'],
])('sends the amount "%s" as "%s"', (typed, sent) => {
  const onSubmitAmount = jest.fn();
  render(themeWrapper(<AmountItem amount="" transferLimit={500} onSubmitAmount={onSubmitAmount} />));
  fireEvent.changeText(screen.getByLabelText('Montant'), typed);
  fireEvent.press(screen.getByRole('button', { name: 'Continuer' }));
  expect(onSubmitAmount).toHaveBeenCalledWith(sent);
});
