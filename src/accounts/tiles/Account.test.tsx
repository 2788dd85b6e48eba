/*
 * Checks that a missing balance reads as pending, with the currency sign, and not as zero. Both
 * tiles are rendered without any balance, so the same expectations cover the list and the header
 * of the operations.
 */
import { render, screen } from '@testing-library/react-native';
import { AccountBalance } from '../operations/AccountBalance';
import { Account } from './Account';

test.each([
  ['in a list', <Account key="account" label="Livret A" devise="EUR" />],
  ['above the operations', <AccountBalance key="balance" currency="EUR" info="" infoLabel="" />],
])('shows a missing balance as pending %s', (_, tile) => {
  render(tile);
  expect(screen.getByText('En cours de traitement €')).toBeOnTheScreen();
  expect(screen.queryByText('0,00 €')).toBeNull();
});
