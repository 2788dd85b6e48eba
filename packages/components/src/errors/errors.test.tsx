import { fireEvent, render, screen } from '@testing-library/react-native';

import { FunctionalCommonError } from './FunctionalCommonError';
import { RemoteCommonError } from './RemoteCommonError';

const DOWN = "Votre demande n'a pas pu aboutir car le service est momentanément indisponible.";

test.each([
  ['a failed load', RemoteCommonError, {}, "L'accès au service a échoué", 'Réessayer'],
  [
    'empty texts',
    RemoteCommonError,
    { message: '', buttonLabel: '' },
    "L'accès au service a échoué",
    'Réessayer',
  ],
  [
    'own texts',
    RemoteCommonError,
    { message: 'Fermé', buttonLabel: "J'ai compris" },
    'Fermé',
    "J'ai compris",
  ],
  ['a refused request', FunctionalCommonError, { message: '' }, DOWN, 'Retour'],
])('%s is told, with a way on', (_, Block, props, message, label) => {
  const onPress = jest.fn();
  render(<Block {...props} onPress={onPress} />);
  expect(screen.getByText(message)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: label }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
