/*
 * Drives the form through its buttons against a simulated bank, from the loading of a keypad to
 * the code handed to `onPressValidate`. Keys are pressed by their index, and the bank's record of
 * the keypad turns the codes back into digits, so no test needs to know which digit a key carries.
 * The log of `gen_crypto.json` tells how often a keypad was fetched. A test connects to the bank
 * before it calls `show`, and waits for `keypad` before it presses keys.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { SDKProvider, type SDKConfiguration } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { createRef } from 'react';
import { Image } from 'react-native';
import { connectToBank } from '../../../../sandbox/testing';
import { getKeyLabel } from '../keyboard/geometry';
import { VirtualKeyboardForm, type VirtualKeyboardFormHandle } from './VirtualKeyboardForm';

const configuration = {
  zqSiteBaseUrl: 'https://bank.test',
  oobSiteBaseUrl: 'https://bank.test',
  userAgent: 'tests',
  acceptLanguage: 'fr-FR',
} as SDKConfiguration;

/**
 * `change` lays its argument over the first properties, so what an earlier `change` set is lost
 * unless it is repeated.
 */
const show = (properties: Partial<Parameters<typeof VirtualKeyboardForm>[0]> = {}) => {
  const form = createRef<VirtualKeyboardFormHandle>();
  const onPressValidate = jest.fn<void, [string, readonly string[]]>();
  const draw = (changes: typeof properties) =>
    themeWrapper(
      <SDKProvider config={configuration}>
        <VirtualKeyboardForm ref={form} onPressValidate={onPressValidate} {...properties} {...changes} />
      </SDKProvider>,
    );
  const { rerender } = render(draw({}));
  return { form, onPressValidate, change: (changes: typeof properties) => rerender(draw(changes)) };
};

const keypad = () => screen.findByRole('button', { name: getKeyLabel(0) });
const press = (...keys: number[]) =>
  keys.forEach((key) => fireEvent.press(screen.getByRole('button', { name: getKeyLabel(key) })));
const typed = () => screen.getByRole('progressbar', { name: /chiffres sur 6 entrés$/ }).props['aria-label'];
const validate = () => screen.getByRole('button', { name: 'Valider le code secret' });

test('the bank reads the digits of the six keys pressed, and a seventh press adds nothing', async () => {
  const { bank } = connectToBank();
  const { onPressValidate } = show();
  await keypad();

  press(0, 9, 4, 4, 5);
  expect(typed()).toBe('5 chiffres sur 6 entrés');
  expect(validate()).toBeDisabled();
  // The 2 completes the code. The 7 is the seventh press, and the digits expected below leave it
  // out.
  press(2, 7);
  fireEvent.press(validate());

  const [crypto, codes] = onPressValidate.mock.calls[0] ?? ['', []];
  const digits = bank.world.keypads.find(crypto)?.digits ?? [];
  expect(bank.world.keypads.read(crypto, codes)).toBe([0, 9, 4, 4, 5, 2].map((key) => digits[key]).join(''));
});

test('presses that a busy phone reports at once are typed in their order', async () => {
  const { bank } = connectToBank();
  const { onPressValidate } = show();
  await keypad();

  // The outer `act` holds back rendering until its callback ends, so all three presses reach
  // handlers of the same render. Each must still count.
  act(() => press(0, 9, 4));
  expect(typed()).toBe('3 chiffres sur 6 entrés');
  // After three digits, the key 8 reports the offset that follows a fourth. The entry has just
  // been emptied and expects the offset of a first digit, so the form drops the press.
  act(() => {
    fireEvent.press(screen.getByRole('button', { name: 'Effacer le code saisi' }));
    press(8);
  });
  expect(typed()).toBe('0 chiffres sur 6 entrés');
  // The seventh press, on 1, is left out even though no render came before it.
  act(() => press(5, 2, 7, 0, 9, 4, 1));
  fireEvent.press(validate());

  const [crypto, codes] = onPressValidate.mock.calls[0] ?? ['', []];
  const digits = bank.world.keypads.find(crypto)?.digits ?? [];
  expect(bank.world.keypads.read(crypto, codes)).toBe([5, 2, 7, 0, 9, 4].map((key) => digits[key]).join(''));
});

test('erasing keeps the keypad, and renewing brings a new one with nothing typed', async () => {
  const { log } = connectToBank();
  const { form, change } = show();
  await keypad();

  press(1, 2);
  fireEvent.press(screen.getByRole('button', { name: 'Effacer le code saisi' }));
  expect(typed()).toBe('0 chiffres sur 6 entrés');
  expect(screen.queryByRole('button', { name: 'Effacer le code saisi' })).toBeNull();
  // Erasing only empties the form's state, so the first request is still the only one.
  expect(log('gen_crypto.json')).toHaveLength(1);

  press(1, 2, 3);
  act(() => form.current?.renew());
  // The old keys disappear as soon as the renewal starts, so nobody can type on a keypad that is
  // being replaced.
  expect(screen.queryByRole('button', { name: getKeyLabel(0) })).toBeNull();
  await keypad();
  expect(typed()).toBe('0 chiffres sur 6 entrés');

  press(1);
  // Both flips of `shouldUpdate` fetch a keypad. With the first load and `renew`, that makes the
  // four requests counted below.
  change({ shouldUpdate: true });
  await keypad();
  change({ shouldUpdate: false });
  await keypad();
  expect(typed()).toBe('0 chiffres sur 6 entrés');
  expect(log('gen_crypto.json')).toHaveLength(4);
});

test('a keypad that arrives after a newer one changes nothing', async () => {
  const { bank, delay, log } = connectToBank();
  delay('gen_crypto.json', 200);
  const { form, onPressValidate } = show();
  await waitFor(() => expect(log('gen_crypto.json')).toHaveLength(1));
  // The first request is already on its way with its delay. Clearing the faults now lets the
  // second answer at once and overtake it.
  bank.faults.clear();
  act(() => form.current?.renew());
  await keypad();

  press(3, 3, 3);
  // Waits longer than the delay of 200, so that the late keypad has had its chance to erase the
  // three digits.
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  expect(typed()).toBe('3 chiffres sur 6 entrés');
  press(3, 3, 3);
  fireEvent.press(validate());

  const [crypto, codes] = onPressValidate.mock.calls[0] ?? ['', []];
  // The digit on key 3 isn't known, but six presses on it must read as one digit six times, such
  // as 777777.
  expect(bank.world.keypads.read(crypto, codes)).toMatch(/^(\d)\1{5}$/);
});

test('the customer can try again if the keypad could not be loaded', async () => {
  const { fail } = connectToBank();
  // Only one request fails, so the retry gets its keypad.
  fail('gen_crypto.json', { times: 1 });
  show();
  fireEvent.press(await screen.findByRole('button', { name: 'Réessayer' }));
  expect(await keypad()).toBeOnTheScreen();
});

test('reports a picture that did not load, and the customer can press its keys or renew them', async () => {
  const { log } = connectToBank();
  const report = jest.spyOn(crashlytics, 'recordError');
  show();
  await keypad();
  const picture = screen.UNSAFE_getByType(Image);
  expect(picture.props.source).toMatchObject({
    uri: expect.stringMatching(
      /^https:\/\/bank\.test\/sec\/vk\/gen_ui\?modeClavier=0&.*&vk_visuel=mobv4_ws$/,
    ),
    cache: 'reload',
  });
  fireEvent(picture, 'error', { nativeEvent: { error: 'timeout' } });
  expect(report).toHaveBeenCalledWith(
    expect.objectContaining({ message: expect.stringMatching(/^VKImageBackground failed .*\): timeout$/) }),
    'VKImageLoadError',
  );

  // A failed picture adds the message and the link but leaves the keypad in place, so the key
  // still counts.
  press(1);
  expect(typed()).toBe('1 chiffres sur 6 entrés');
  fireEvent.press(screen.getByRole('button', { name: 'Réessayer' }));
  await keypad();
  expect(log('gen_crypto.json')).toHaveLength(2);
});
