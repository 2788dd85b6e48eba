/*
 * Checks how the keypad serves a customer who uses a screen reader, from the download of the
 * digits' sound to the count of typed digits. `showKeypad` sets the phone's answer about the
 * screen reader, connects to a test bank and renders the form. A test that needs sound must put
 * `AudioPlayer` into Expo's modules before that call, and then reads in `told` what the keypad
 * asked of each player. Without the module, the keys are named by their place.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { SDKProvider, type SDKConfiguration } from '@zq/core';
import { files } from '@zq/platform';
import { AccessibilityInfo, AppState, Image } from 'react-native';
import { connectToBank } from '../../../../sandbox/testing';
import { VirtualKeyboardForm } from '../form/VirtualKeyboardForm';
import { getKeyLabel } from './geometry';

const configuration = { zqSiteBaseUrl: 'https://bank.test' } as SDKConfiguration;

/** Replaces the phone's player of sounds. Each sound lasts ten seconds, and `told` records the calls. */
class AudioPlayer {
  /**
   * This list outlives a test. One that looks for its own player after others have run must empty
   * it first.
   */
  static opened: AudioPlayer[] = [];
  readonly duration = 10;
  told: string[] = [];

  constructor(readonly source: { uri: string }) {
    AudioPlayer.opened.push(this);
  }
  play() {
    this.told.push('play');
  }
  pause() {
    this.told.push('pause');
  }
  /**
   * The promise lets a test reach a second key while the move to the first one is still pending.
   */
  async seekTo(seconds: number) {
    this.told.push(`go to ${seconds}`);
  }
  release() {
    this.told.push('release');
  }
}

const showKeypad = (isListening = Promise.resolve(true)) => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockReturnValue(isListening);
  const connection = connectToBank();
  render(
    themeWrapper(
      <SDKProvider config={configuration}>
        <VirtualKeyboardForm vkVisuel="another" authServicePrefix="/acces" />
      </SDKProvider>,
    ),
  );
  return connection;
};

const progress = (name: string) => screen.getByRole('progressbar', { name });

afterEach(() => {
  jest.restoreAllMocks();
  // Takes the sound away again, because the last two tests rely on a phone without it.
  delete globalThis.expo.modules.ExpoAudio;
});

test('each key says its tenth of the sound track, and the code can be typed by ear', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  globalThis.expo.modules.ExpoAudio = { AudioPlayer, setAudioModeAsync: async () => {} };
  const download = jest.spyOn(files, 'download');
  showKeypad();
  const keys = await screen.findAllByRole('button', { name: 'Touche' });
  const track = AudioPlayer.opened.find(({ source }) => source.uri.endsWith('vk_soundtrack.mp3'))!;
  const confirmation = AudioPlayer.opened.find((player) => player !== track)!;
  // The sound comes from the same service as the picture, under the form's prefix `/acces`. The
  // form's `vkVisuel`, "another", doesn't reach this address.
  expect(download.mock.calls[0][0].url).toMatch(
    /https:\/\/bank\.test\/acces\/sec\/vk\/gen_ui\?modeClavier=2&cryptogramme=[\w-]+&vk_visuel=mobv4_ws$/,
  );
  // While the screen reader is on, the picture shown must not be the server's, which has the
  // digits on it.
  expect(JSON.stringify(screen.UNSAFE_getByType(Image).props.source)).not.toContain('gen_ui');

  jest.useFakeTimers();
  // The event goes to the first child of the key, because the native view inside the pressable
  // reports the focus.
  const listenTo = (key: number) => fireEvent(keys[key].children[0] as (typeof keys)[0], 'focusStart');
  listenTo(3);
  listenTo(7);
  await act(async () => {});
  // Key 7 is reached before the move to second 3 has ended. Only the last key may play, so there
  // is one `play` after two moves.
  expect(track.told).toEqual(['pause', 'go to 3', 'pause', 'go to 7', 'play']);
  // A digit plays for 714 ms. At 713 ms there is no sixth order yet, and one millisecond later
  // comes the pause that keeps the next digit from being heard.
  jest.advanceTimersByTime(713);
  expect(track.told).toHaveLength(5);
  jest.advanceTimersByTime(1);
  expect(track.told.at(-1)).toBe('pause');
  jest.useRealTimers();

  // Seven presses for a code of six digits: the count stops at 6, but the confirmation sound
  // starts again for each press, seven times.
  keys.slice(0, 7).forEach((key) => fireEvent.press(key));
  await act(async () => {});
  expect(progress('6 chiffres sur 6 entrés')).toBeOnTheScreen();
  expect(announce).toHaveBeenLastCalledWith('6 chiffres sur 6 entrés', expect.anything());
  expect(confirmation.told.filter((order) => order === 'go to 0')).toHaveLength(7);

  // Leaving must release both players and delete the downloaded sound, because it tells which
  // digit is on which key.
  screen.unmount();
  await act(async () => {});
  expect(AudioPlayer.opened.map(({ told }) => told.at(-1))).toEqual(['release', 'release']);
  expect(await files.list(files.cacheFolder)).toEqual([]);
});

test('the keypad stays silent when a customer returns who has left it while it said a digit', async () => {
  // The spy must be in place before the form is rendered, so that it records the listeners that
  // the test calls below.
  const changes = jest.spyOn(AppState, 'addEventListener');
  globalThis.expo.modules.ExpoAudio = { AudioPlayer, setAudioModeAsync: async () => {} };
  AudioPlayer.opened = [];
  showKeypad();
  const [key] = await screen.findAllByRole('button', { name: 'Touche' });
  fireEvent(key.children[0] as typeof key, 'focusStart');
  const track = AudioPlayer.opened.find(({ source }) => source.uri.endsWith('vk_soundtrack.mp3'))!;
  await waitFor(() => expect(track.told.at(-1)).toBe('play'));
  // On the return, the phone goes on where it was, and would say all digits that follow.
  changes.mock.calls.forEach(([, tell]) => tell('active'));
  expect(track.told.at(-1)).toBe('pause');
});

const lostConnection = async () => {
  throw new Error('Network request failed');
};
/**
 * A refusal is an answer and not an exception, so the keypad must look at the status to know that
 * it has to try again.
 */
const refusal = async () => ({ status: 403, headers: {} });

// The number is how many downloads fail. With 4, the fifth reaches the test bank and the keys
// speak. With 9, more failures are ready than the five tries allowed, so the count of 5 shows that
// the keypad has given up.
test.each([
  ['speak if the download of their digits only works at the fifth try', 4, lostConnection, 'Touche'],
  ['speak if the bank refuses their digits four times', 4, refusal, 'Touche'],
  [
    'are named by their place if it fails five times, and nothing more is downloaded',
    9,
    lostConnection,
    getKeyLabel(0),
  ],
])('the keys %s', async (_, failures, fail, name) => {
  globalThis.expo.modules.ExpoAudio = { AudioPlayer, setAudioModeAsync: async () => {} };
  const download = jest.spyOn(files, 'download');
  for (let failure = 0; failure < failures; failure++) {
    download.mockImplementationOnce(fail);
  }
  jest.useFakeTimers();
  showKeypad();
  // Until the sound is there, the keys already have the names of their places, here "Ligne du
  // haut, première touche".
  await screen.findByRole('button', { name: getKeyLabel(0) });
  await act(() => jest.advanceTimersByTimeAsync(9_000));
  expect(screen.getAllByRole('button', { name })[0]).toBeOnTheScreen();
  expect(download).toHaveBeenCalledTimes(5);
  jest.useRealTimers();
});

test('without sound, the keys are named by their place and can be pressed', async () => {
  showKeypad();
  // Key 9 is the last of the lower row: 9 / 5 rounds down to row 1, and the remainder 4 gives
  // "cinquième".
  fireEvent.press(await screen.findByRole('button', { name: getKeyLabel(9) }));
  expect(progress('1 chiffres sur 6 entrés')).toBeOnTheScreen();
});

test('shows no digits until the phone has reported whether a screen reader is on', async () => {
  let tell = (_isListening: boolean) => {};
  const { log } = showKeypad(
    new Promise((resolve) => {
      // The promise runs this function at once, so `tell` is already the real one when the test
      // calls it.
      tell = resolve;
    }),
  );
  // The keypad has arrived by now, so only the phone's answer can still hold back the picture.
  await waitFor(() => expect(log('gen_crypto.json')[0]?.status).toBe(200));
  await act(async () => {});
  expect(screen.UNSAFE_queryByType(Image)).toBeNull();
  await act(async () => tell(true));
  // The pattern has a small t, so it matches the names by place and not "Touche", the name of a
  // key that speaks.
  expect(screen.getAllByRole('button', { name: /touche$/ })).toHaveLength(10);
});
