/*
 * Renders the form for the reason and the reference, and checks what it hands to `onValidate`, or
 * that it hands over nothing. Two tests put a change and a press in the same `act`, to reproduce a
 * press on a button that hasn't been redrawn yet.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { ReasonSuccess } from './ReasonSuccess';

/**
 * Returns the mock, so that a test can see what was submitted. Given props come last and override
 * the defaults.
 */
const show = (props: Partial<Parameters<typeof ReasonSuccess>[0]> = {}) => {
  const onValidate = jest.fn();
  render(<ReasonSuccess buttonSubmitLabel="Suivant" onValidate={onValidate} {...props} />);
  return onValidate;
};

/**
 * Finds the button by its label, so `show` must keep "Suivant" as `buttonSubmitLabel`.
 */
const next = () => fireEvent.press(screen.getByRole('button', { name: 'Suivant' }));

test('accepts empty texts, but none that the bank would refuse', () => {
  const onValidate = show();
  next();
  // Fields that nobody has touched come back as undefined, not as empty texts.
  expect(onValidate).toHaveBeenLastCalledWith(undefined, undefined);
  fireEvent.changeText(screen.getByPlaceholderText(/Loyer/), 'Loyer février');
  next();
  // Still the one call from before: the "é" of "février" is refused, so the second press submits
  // nothing.
  expect(onValidate).toHaveBeenCalledTimes(1);
  // The text begins with "Loyer", so that button is selected. Another button replaces the whole text.
  expect(screen.getByRole('button', { name: /^Loyer/ })).toBeDisabled();
  fireEvent.press(screen.getByRole('button', { name: /^Facture/ }));
  next();
  expect(onValidate).toHaveBeenLastCalledWith('Facture', undefined);
});

test('neither shows nor returns a reference if the transfer can’t have one', () => {
  const onValidate = show({ reason: 'Loyer', paymentReference: 'RÉF 1', hidePaymentReference: true });
  expect(screen.queryByLabelText('Référence du virement')).toBeNull();
  next();
  // The given reference is replaced by an empty text, so it can't slip through unseen.
  expect(onValidate).toHaveBeenCalledWith('Loyer', '');
});

test('removes invisible characters and special spaces from a copied reference', () => {
  const onValidate = show();
  // Contains a non-breaking space, a narrow one and a zero-width space at the end. The first two
  // become plain spaces and the last one disappears.
  fireEvent.changeText(screen.getByPlaceholderText(/REF/), 'FAC\u00a02026\u202f12\u200b');
  next();
  expect(onValidate).toHaveBeenCalledWith(undefined, 'FAC 2026 12');
});

test('keeps the last letter if a busy phone reports it together with the press on the button', () => {
  const onValidate = show({ paymentReference: 'FAC 1' });
  // The outer `act` holds back rendering until both events are done, so the press meets the button
  // drawn for "FAC 1".
  act(() => {
    fireEvent.changeText(screen.getByPlaceholderText(/REF/), 'FAC 12');
    next();
  });
  expect(onValidate).toHaveBeenCalledWith(undefined, 'FAC 12');
});

test('does not submit a last letter that the bank refuses, even if it comes together with the press', () => {
  const onValidate = show({ paymentReference: 'FAC 1' });
  act(() => {
    fireEvent.changeText(screen.getByPlaceholderText(/REF/), 'FAC 1é');
    next();
  });
  // The button was still enabled for "FAC 1", so only the check inside `onSubmit` can stop this
  // text.
  expect(onValidate).not.toHaveBeenCalled();
});

test('keeps the keyboard open if the customer goes on to the other field', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  show();
  // A phone reports the end of the first field when the second one already has the focus.
  fireEvent(screen.getByPlaceholderText(/Loyer/), 'endEditing');
  expect(dismiss).not.toHaveBeenCalled();
});
