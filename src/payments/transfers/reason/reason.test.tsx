import { fireEvent, render, screen } from '@testing-library/react-native';
import { ReasonSuccess } from './ReasonSuccess';

const show = (props: Partial<Parameters<typeof ReasonSuccess>[0]> = {}) => {
  const onValidate = jest.fn();
  render(<ReasonSuccess buttonSubmitLabel="Suivant" onValidate={onValidate} {...props} />);
  return onValidate;
};

const next = () => fireEvent.press(screen.getByRole('button', { name: 'Suivant' }));

test('both texts can be left out, and what the bank does not take goes nowhere', () => {
  const onValidate = show();
  next();
  expect(onValidate).toHaveBeenLastCalledWith(undefined, undefined);
  fireEvent.changeText(screen.getByPlaceholderText(/Loyer/), 'Loyer février');
  next();
  expect(onValidate).toHaveBeenCalledTimes(1);
  // The reason that it begins with is chosen already; another one takes the place of the whole text.
  expect(screen.getByRole('button', { name: /^Loyer/ })).toBeDisabled();
  fireEvent.press(screen.getByRole('button', { name: /^Facture/ }));
  next();
  expect(onValidate).toHaveBeenLastCalledWith('Facture', undefined);
});

test('a reference that the transfer can’t carry is neither shown nor handed on', () => {
  const onValidate = show({ reason: 'Loyer', paymentReference: 'RÉF 1', hidePaymentReference: true });
  expect(screen.queryByLabelText('Référence du virement')).toBeNull();
  next();
  expect(onValidate).toHaveBeenCalledWith('Loyer', '');
});

test('a reference that is copied from a bill is taken as it looks', () => {
  const onValidate = show();
  fireEvent.changeText(screen.getByPlaceholderText(/REF/), 'FAC\u00a02026\u202f12\u200b');
  next();
  expect(onValidate).toHaveBeenCalledWith(undefined, 'FAC 2026 12');
});
