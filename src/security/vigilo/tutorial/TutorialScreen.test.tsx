/*
 * Opens the tutorial without parameters, so as a plain presentation and not as an activation. That
 * is why the button reads "Suivant" and moves the carousel on, instead of leaving for the
 * activation steps.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import type { AwaitedProps } from '../awaitedScreen';
import { openForCaller } from '../testing';
import { TutorialScreen } from './TutorialScreen';

test('names the Vigilo at the first step, and leads to the second one', async () => {
  openForCaller(OobRoutes.TUTORIAL, TutorialScreen as ComponentType<AwaitedProps>, {});
  expect(
    await screen.findByText(/^Le Vigilo vous permet de valider, depuis votre Appli, /),
  ).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Suivant' }));
  expect(await screen.findByText('Vous réalisez une opération en ligne.')).toBeOnTheScreen();
});
