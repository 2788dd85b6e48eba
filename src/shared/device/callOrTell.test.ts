/*
 * Checks the address that is dialled for differently written numbers, and the message that appears
 * instead when opening it fails.
 */
import { Modal } from '@zq/components';
import { Linking } from 'react-native';
import { callOrTell } from './callOrTell';

const open = jest.spyOn(Linking, 'openURL');
const show = jest.spyOn(Modal, 'show');
beforeEach(() => {
  open.mockReset().mockResolvedValue(true);
  show.mockReset();
});

// The "(0)" is dropped after a country code, but without one its zero belongs to the number: "(0)9
// 00 00 00 04" becomes "0900000004".
test.each([
  ['09 00 00 00 02', 'tel:0900000002'],
  ['+33 (0)9 00 00 00 02', 'tel:+33900000002'],
  ['0033 (0) 9 00 00 00 03', 'tel:0033900000003'],
  ['(0)9 00 00 00 04', 'tel:0900000004'],
  ['*#06#', 'tel:*#06#'],
])('%s is dialled as %s', async (number, address) => {
  await callOrTell(number);
  expect(open).toHaveBeenCalledWith(address);
  expect(show).not.toHaveBeenCalled();
});

test('shows the number if the device can’t call', async () => {
  open.mockRejectedValue(new Error('No Activity found to handle Intent'));
  await callOrTell('0900000002');
  expect(show.mock.calls[0]?.[0].modalChildren).toContain('0900000002');
});
