/*
 * Plays a tester who opens the dialog, types a text and submits it, then opens it again and closes
 * it without submitting. `DeveloperButtons` holds the open state, as the component expects of its
 * caller. `ModalContextProvider` must wrap it, because the component itself returns null and only
 * hands its content to the modal context.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { ModalContextProvider } from '../modal/ModalContextProvider';
import { PopinTestTokenDateValidation } from './PopinTestTokenDateValidation';

const submitted = jest.fn();

const DeveloperButtons = () => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setIsOpen(true)}>Tester</Text>
      <PopinTestTokenDateValidation
        visible={isOpen}
        onRequestClose={() => setIsOpen(false)}
        onSubmitTokenDateValidation={submitted}
      />
    </>
  );
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Runs the timers of the next second inside `act`, so that the updates they cause are drawn before
 * the next expectation.
 */
const settle = () => act(() => jest.advanceTimersByTime(1000));
const press = (element: Parameters<typeof fireEvent.press>[0]) => {
  fireEvent.press(element);
  settle();
};

test('submits the date as typed, and shows it again the next time', () => {
  render(<DeveloperButtons />, { wrapper: ModalContextProvider });
  expect(screen.queryByRole('button', { name: 'Valider' })).toBeNull();

  press(screen.getByText('Tester'));
  fireEvent.changeText(screen.getByDisplayValue('12/12/2012'), 'demain');
  press(screen.getByRole('button', { name: 'Valider' }));
  expect(submitted).toHaveBeenCalledWith('demain');
  expect(screen.queryByRole('button', { name: 'Valider' })).toBeNull();

  press(screen.getByText('Tester'));
  // The typed text survives closing because the component stays mounted with `visible` false.
  expect(screen.getByDisplayValue('demain')).toBeOnTheScreen();
  press(screen.getByRole('button', { name: 'Fermer la modal' }));
  expect(screen.queryByDisplayValue('demain')).toBeNull();
  expect(submitted).toHaveBeenCalledTimes(1);
});
