/*
 * Checks when the signing panel fetches a keypad, when customers can reach it and when their entry
 * is forgotten. The tests open and close the panel by rendering it with another `visible`, and
 * they stand in for the summary's page by sending its messages. Until a summary has told its
 * height, the keypad is in the tree but hidden, hence the two ways to find it.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { SDKProvider, type SDKConfiguration } from '@zq/core';
import { StyleSheet } from 'react-native';
import { connectToBank } from '../../../../sandbox/testing';
import { getKeyLabel } from '../keyboard/geometry';
import { VirtualKeyboardSignature } from './VirtualKeyboardSignature';

/**
 * The hosts differ so that the last test can tell from the address which server was asked.
 */
const configuration = {
  zqSiteBaseUrl: 'https://site.test',
  oobSiteBaseUrl: 'https://approvals.test',
} as SDKConfiguration;

type Properties = Partial<Parameters<typeof VirtualKeyboardSignature>[0]>;

const panel = (properties: Properties) =>
  themeWrapper(
    <SDKProvider config={configuration}>
      <VirtualKeyboardSignature visible onPressValidate={() => {}} {...properties} />
    </SDKProvider>,
  );

const keypad = () => screen.findByRole('button', { name: getKeyLabel(0) });
/**
 * Finds the key in both states, whereas the query by role above skips hidden elements.
 */
const hiddenKeypad = () => screen.findByLabelText(getKeyLabel(0), { includeHiddenElements: true });
const typed = () => screen.getByRole('progressbar', { name: /chiffres sur 6 entrés$/ }).props['aria-label'];
const validate = () => screen.getByRole('button', { name: 'Valider le code secret' });

test('a code that was typed for one operation never signs the next', async () => {
  const { log } = connectToBank();
  const { rerender } = render(panel({ visible: false }));
  expect(log('gen_crypto.json')).toHaveLength(0);
  rerender(panel({}));
  const key = await keypad();
  for (let press = 0; press < 6; press++) {
    fireEvent.press(key);
  }
  expect(validate()).toBeEnabled();

  rerender(panel({ visible: false }));
  // Closing empties the entry at once but fetches nothing. The second request comes with the next
  // opening.
  expect(validate()).toBeDisabled();
  expect(log('gen_crypto.json')).toHaveLength(1);
  rerender(panel({}));
  await keypad();
  expect(typed()).toBe('0 chiffres sur 6 entrés');
  expect(log('gen_crypto.json')).toHaveLength(2);
});

test('the summary shows its whole text above the keypad, which nobody can reach before', async () => {
  connectToBank();
  const shown = panel({ html: '<p>Virement de 50 €</p>' });
  const { rerender } = render(shown);
  const key = await hiddenKeypad();
  const summary = () => screen.getByTestId('web-view');
  const area = () => StyleSheet.flatten(screen.getByTestId('operation-summary').props.style).height;
  const tell = (data: string) => fireEvent(summary(), 'message', { nativeEvent: { data } });

  // This text parses to no number, so the height stays 0 and the keypad stays hidden.
  tell('the page says something else');
  expect(area()).toBe(0);
  expect(screen.queryByRole('button', { name: getKeyLabel(0) })).toBeNull();
  // A press on the hidden key must add nothing: after the next press the count is 1, not 2.
  fireEvent.press(key);
  tell('200');
  expect(area()).toBe(200);
  fireEvent.press(await keypad());
  expect(typed()).toBe('1 chiffres sur 6 entrés');
  tell('9000');
  expect(area()).toBe(9000);

  // Reopening with the same text starts over, with a height of 0 and a hidden keypad.
  rerender(panel({ visible: false, html: '<p>Virement de 50 €</p>' }));
  rerender(shown);
  await hiddenKeypad();
  expect(area()).toBe(0);
});

test('a summary that arrives after the panel has opened keeps everybody from the keypad until it is drawn', async () => {
  connectToBank();
  const { rerender } = render(panel({}));
  await keypad();
  rerender(panel({ html: '<p>Virement de 50 €</p>' }));
  expect(screen.queryByRole('button', { name: getKeyLabel(0) })).toBeNull();
  fireEvent(screen.getByTestId('web-view'), 'message', { nativeEvent: { data: '200' } });
  expect(await keypad()).toBeOnTheScreen();
});

test('the keypad for an approval comes from the server for approvals', async () => {
  const { bank } = connectToBank();
  const addresses: string[] = [];
  // Taken before the spy replaces `bank.fetch`. Calling `bank.fetch` inside the mock would call
  // the mock again without end.
  const answer = bank.fetch;
  jest.spyOn(bank, 'fetch').mockImplementation((request) => {
    addresses.push((request as Request).url);
    return answer(request);
  });
  render(panel({ kind: 'OOB', sasServicePrefix: '/acces' }));
  await keypad();
  // The list must hold this one address: the host from `oobSiteBaseUrl`, then the prefix, then the
  // path.
  await waitFor(() => expect(addresses).toEqual(['https://approvals.test/acces/sec/vk/gen_crypto.json']));
});
