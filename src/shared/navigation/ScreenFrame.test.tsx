/*
 * Draws two screens side by side, each in two nested frames, and asks the frames about touches on
 * either screen, in the order in which a phone would ask them.
 */
import { render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { ScreenFrame } from './ScreenFrame';

const frame = (name: string) => (
  <ScreenFrame key={name}>
    <ScreenFrame>
      <Text>{name}</Text>
    </ScreenFrame>
  </ScreenFrame>
);

/** Whether a frame keeps a touch from the text that it hits: the outer frame is asked first. */
const isKept = (name: string, timestamp: number, pageY = 600): boolean => {
  const frames: ReactTestInstance[] = [];
  for (let part = screen.getByText(name).parent; part; part = part.parent) {
    if (part.type === View) {
      frames.unshift(part);
    }
  }
  // Without this check, an empty list would make `some` return false, and a touch would seem to
  // pass.
  expect(frames).toHaveLength(2);
  const touch = { nativeEvent: { timestamp, pageX: 100, pageY } };
  return frames.some(({ props }) => props.onStartShouldSetResponderCapture(touch) as boolean);
};

test('the second half of a double press reaches nothing on the screen that has come meanwhile', () => {
  render(
    <>
      {frame('Consentement')}
      {frame('Accueil')}
    </>,
  );
  expect(isKept('Consentement', 1000)).toBe(false);
  expect(isKept('Consentement', 1150)).toBe(false);
  // Comes 50 ms after the last touch, at the same spot but on the other screen. The next one lands
  // 400 points higher.
  expect(isKept('Accueil', 1200)).toBe(true);
  expect(isKept('Accueil', 1250, 200)).toBe(false);
  expect(isKept('Accueil', 2000)).toBe(false);
});
