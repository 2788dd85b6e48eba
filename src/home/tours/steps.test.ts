/*
 * Pins the order of the steps with and without the assistant, and the labels of the last two
 * buttons.
 */
import { freshInstallSteps } from './steps';

// Turning the assistant on moves "Contact" from seventh place to third.
test.each([
  [true, ['3', '4', 'Contact', '2', 'Virements', 'Cartes', 'Kwibo', 'Autres']],
  [false, ['3', '4', '1', '2', 'Virements', 'Cartes', 'Contact', 'Autres']],
])('the tour follows the order on screen (with the assistant: %s)', (isAssistantOn, places) => {
  const steps = freshInstallSteps(isAssistantOn);
  expect(steps.map(({ name }) => name.replace(/^AccueilStep/, ''))).toEqual(places);
  expect(steps.map(({ buttonLabel }) => buttonLabel).slice(-2)).toEqual(['Suivant', 'Terminé']);
});
