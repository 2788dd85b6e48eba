/*
 * Renders the action areas of a one-off and a permanent transfer with fixed props, and checks
 * which texts and buttons a customer gets. The first entry of each table row only names the test.
 */
import { render, screen } from '@testing-library/react-native';
import { OneOffTransferActionDetail } from './OneOffTransferActionDetail';
import { PermanentTransferActionDetail } from './PermanentTransferActionDetail';

test.each([
  ['says until when a transfer can be cancelled', true, ["jusqu'au 11/03/2027 à 23h59"]],
  ['names no deadline if a transfer can’t be cancelled', false, []],
])('%s', (_, indicateurAnnulable, texts) => {
  render(
    <OneOffTransferActionDetail
      indicateurAnnulable={indicateurAnnulable}
      dateEtHeureLimiteAnnulation="11/03/2027 à 23h59"
      isLoading={false}
      onPressRenew={() => {}}
      onCancellationPress={() => {}}
    />,
  );
  // The deadline is passed in both rows, so the empty list proves that the flag alone hides it.
  expect(screen.queryAllByText(/^jusqu'au/).map(({ props }) => props.children)).toEqual(texts);
});

// `indicateurAnnulable` is false in both rows, so the status decides whether the button appears.
test.each([
  ['a suspended permanent transfer can be stopped', 'SUSPENDU', 1],
  ['a stopped permanent transfer can’t be stopped again', 'ARRETE', 0],
])('%s', (_, statut, count) => {
  render(
    <PermanentTransferActionDetail
      order={{ statut, indicateurAnnulable: false }}
      isLoading={false}
      showMoreLessWording=""
      onCancellationViperPress={() => {}}
    />,
  );
  expect(screen.queryAllByRole('button', { name: 'Arrêter le virement' })).toHaveLength(count);
});
