/*
 * Plays sequences of touches on a keypad of ten keys and compares the keys typed with those
 * expected. A case moves numbered fingers on a `TouchScreen`, and `openKeypad` gives it a new
 * keypad whose presses fill `typed`. The cases run once as Android and once as iOS, because
 * `Fingers` finds a key by its place on the first and by the touched component on the second. They
 * share `page`, so a case that sets `stops` must also set it back.
 */
import { View } from 'react-native';
import { TouchScreen, besideApplication, onKey } from '../../testing/TouchScreen';
import { ButtonGrid } from './ButtonGrid';

/** Page around the keypad. It can keep a finger from its controls, as `PressGuard` does. */
const page = { stops: false };

const cases: [string, (screen: TouchScreen) => void, number[]][] = [
  [
    'types the keys of two thumbs in the order in which they land',
    (screen) => {
      screen.land(onKey(0));
      screen.land(onKey(9));
      screen.lift(0);
      // Key 9 is typed here, when the finger on key 4 lands, and not when finger 1 lifts later.
      // Number 0 is free again and goes to the new finger.
      screen.land(onKey(4));
      screen.land(onKey(4, 20));
      screen.lift(0);
      screen.lift(1, 2);
      screen.land(onKey(5));
      screen.lift(0);
    },
    [0, 9, 4, 4, 5],
  ],
  [
    'types each key once if two fingers land and lift together',
    (screen) => {
      screen.land(onKey(2), onKey(8));
      screen.lift(0, 1);
      screen.land(onKey(7));
      screen.lift(0);
    },
    [2, 8, 7],
  ],
  [
    'types no key from which the finger slides away',
    (screen) => {
      screen.land(onKey(3));
      // The keys are 60 points wide and a finger may move less than half of that, 30. A slide to
      // the next key is too far, so key 3 is dropped.
      screen.slide(0, onKey(2));
      screen.land(onKey(6));
      screen.slide(1, onKey(7));
      screen.land(onKey(1));
      screen.lift(1);
      screen.lift(0);
      screen.lift(2);
    },
    [1],
  ],
  [
    'types the key on which a finger lands, even if it slips a little over the edge',
    (screen) => {
      screen.land(onKey(1, 25));
      screen.slide(0, onKey(1, 35));
      screen.land(onKey(8, 25));
      screen.slide(1, onKey(8, 35));
      screen.lift(0);
      screen.land(onKey(4));
      screen.lift(0, 1);
    },
    [1, 8, 4],
  ],
  [
    'types nothing after a call has come in',
    (screen) => {
      screen.land(onKey(0));
      screen.land(onKey(1));
      // Key 0 was typed when the second finger landed. The call cancels the finger on key 1 before
      // anything has typed its key.
      screen.interrupt();
      screen.land(onKey(2));
      screen.interrupt();
      screen.land(onKey(3));
      screen.lift(0);
    },
    [0, 3],
  ],
  [
    'types each key once if another finger touches the edge of the screen meanwhile',
    (screen) => {
      screen.land(onKey(6));
      screen.land(besideApplication);
      screen.lift(1);
      screen.land(onKey(3));
      screen.land(besideApplication);
      screen.lift(0);
      screen.lift(1, 2);
    },
    [6, 3],
  ],
  [
    'types the next key if another finger has touched the screen beside the keypad for a moment',
    (screen) => {
      screen.land(onKey(0));
      screen.land(onKey(1));
      screen.land(besideApplication);
      screen.lift(2);
      // This finger gets number 2, which the finger beside the keypad has just given up. If
      // `Fingers` still held that number, it would ignore the new finger and lose the 5.
      screen.land(onKey(5));
      screen.lift(0, 1, 2);
    },
    [0, 1, 5],
  ],
  [
    'types no key of a finger that the page has stopped',
    (screen) => {
      page.stops = true;
      screen.land(onKey(5));
      page.stops = false;
      screen.land(onKey(0));
      screen.lift(1);
      screen.lift(0);
      screen.land(onKey(7));
      page.stops = true;
      screen.land(onKey(1));
      page.stops = false;
      screen.lift(0, 1);
      // Keys 5, 0, 7 and 1 have typed nothing. A key is typed again only now that all fingers have
      // lifted.
      screen.land(onKey(2));
      screen.lift(0);
    },
    [2],
  ],
];

/**
 * The sizes must match `geometry`, 300 / 5 = 60 and 120 / 2 = 60, because `Fingers` computes
 * places from those constants.
 */
const openKeypad = (system: 'android' | 'ios') => {
  const typed: number[] = [];
  const screen = new TouchScreen(
    system,
    <View onStartShouldSetResponderCapture={() => page.stops}>
      <ButtonGrid
        numberOfButtons={10}
        buttonWidth={60}
        buttonHeight={60}
        onButtonPress={(key) => typed.push(key)}
      />
    </View>,
  );
  return { screen, typed };
};

describe.each(['android', 'ios'] as const)('the keypad on %s', (system) => {
  test.each(cases)('%s', (_, play, expected) => {
    const { screen, typed } = openKeypad(system);
    play(screen);
    expect(typed).toEqual(expected);
  });
});

test('types nothing rather than a wrong digit if Android doesn’t tell where the keypad is now', () => {
  const { screen, typed } = openKeypad('android');
  screen.land(onKey(3));
  screen.lift(0);
  page.stops = true;
  screen.land(onKey(5));
  page.stops = false;
  screen.land(besideApplication);
  screen.lift(1);
  // The stopped finger on key 5 is still down, so `Fingers` has no first finger from which to
  // compute this place.
  screen.land(onKey(0));
  screen.lift(0, 1);
  expect(typed).toEqual([3]);
});
