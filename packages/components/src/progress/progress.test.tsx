/*
 * Tests the wizard and the progress arcs. The wizard tests press their way through the steps and
 * read the position from the `progressbar` role. The animation tests advance fake timers and read
 * the `shown` prop of the `Arc` elements, which is the eased value times the progress.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { AnimatedProgressCircle } from './AnimatedProgressCircle';
import { AnimatedProgressHalfCircle } from './AnimatedProgressHalfCircle';
import { Arc } from './Arc';
import { drawArc } from './drawArc';
import { ProgressStep } from './ProgressStep';
import { ProgressSteps, type StepProps } from './ProgressSteps';

const Step = ({ activeStep, stepCount, setActiveStep }: StepProps) => (
  <Text onPress={() => setActiveStep?.(activeStep! + 1)}>{`${activeStep}/${stepCount}`}</Text>
);

const wizard = () => screen.getByRole('progressbar');

test('the wizard overrides the props of its steps, and moves when a step asks for it', () => {
  const ownSetter = jest.fn();
  render(
    <ProgressSteps stepActive={1}>
      <View />
      <Step activeStep={7} stepCount={9} setActiveStep={ownSetter} />
      <Step />
    </ProgressSteps>,
  );
  // The announced position counts from 1, so index 1 gives 2. The empty `View` counts as a step
  // too.
  expect(wizard()).toHaveAccessibilityValue({ now: 2, max: 3 });

  fireEvent.press(screen.getByText('1/3'));
  expect(ownSetter).not.toHaveBeenCalled();
  expect(screen.getByText('2/3')).toBeOnTheScreen();
  expect(wizard()).toHaveAccessibleName('Étape 3 sur 3');

  // This moves from index 2 to 3, where there is no step, so the wizard renders nothing.
  fireEvent.press(screen.getByText('2/3'));
  expect(screen.toJSON()).toBeNull();
});

test('a step opens the next one once `onNext` has succeeded, and the last one submits', async () => {
  let finish: (() => void) | undefined;
  const onNext = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        finish = resolve;
      }),
  );
  const onSubmit = jest.fn();
  render(
    <ProgressSteps>
      <ProgressStep onNext={onNext}>
        <Text>Montant</Text>
      </ProgressStep>
      <ProgressStep onSubmit={onSubmit} onNext={onNext}>
        <Text>Motif</Text>
      </ProgressStep>
    </ProgressSteps>,
  );
  expect(screen.queryByRole('button', { name: 'Previous' })).toBeNull();

  const next = screen.getByRole('button', { name: 'Next' });
  fireEvent.press(next);
  // The button is loading since the first press, so this one must not call `onNext` again.
  fireEvent.press(next);
  expect(onNext).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Montant')).toBeOnTheScreen();
  // Awaiting `act` lets `moveOn` continue after its own `await`, so that the next step is there
  // for the check below.
  await act(async () => finish?.());
  expect(screen.getByText('Motif')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  expect(onSubmit).toHaveBeenCalledTimes(1);
  // The last step has an `onNext` as well, to show that `onSubmit` replaces it.
  expect(onNext).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button', { name: 'Previous' }));
  expect(screen.getByText('Montant')).toBeOnTheScreen();
});

// Size 100 and stroke 10 give a radius of 45. The arc from -2 to 2 is 45 * 4 = 180 long, so half
// of it is 90. The full circle is 45 * 2π long, which rounds to 282.74.
test.each([
  ['half of an arc that opens below', -2, 2, 0.5, 'M9.08 68.73A45 45 0 0 1 50 5A45 45 0 0 1 90.92 68.73', 90],
  ['a full circle', 0, 2 * Math.PI, 1, 'M50 5A45 45 0 0 1 50 95A45 45 0 0 1 50 5', 282.74],
])('draws %s', (_, startAngle, endAngle, shown, path, length) => {
  const { d, strokeDasharray } = drawArc({ size: 100, strokeWidth: 10, startAngle, endAngle, shown });
  expect(d).toBe(path);
  expect(Number.parseFloat(strokeDasharray)).toBe(length);
});

test('the circle fills up again each time it renders', () => {
  jest.useFakeTimers();
  const circle = () => (
    <AnimatedProgressCircle
      progress={0.5}
      startAngle={-2}
      endAngle={2}
      strokeWidth={10}
      animationDuration={1000}
    />
  );
  const { rerender } = render(circle());
  // The track comes first, so index 1 is the filling. Its element is found even at 0, when it
  // draws nothing.
  const filled = () => screen.UNSAFE_getAllByType(Arc)[1]?.props.shown;
  expect(filled()).toBe(0);
  act(() => jest.advanceTimersByTime(1100));
  expect(filled()).toBe(0.5);

  rerender(circle());
  act(() => jest.advanceTimersByTime(50));
  // After 50 of 1000 ms, the easing is near 1 - 0.95^4 = 0.19, so about 0.09 is shown. Without a
  // new start it would still be 0.5.
  expect(filled()).toBeGreaterThan(0);
  expect(filled()).toBeLessThan(0.2);
});

test('the half-circle fills up again only if one of its props changes', () => {
  jest.useFakeTimers();
  const halfCircle = (progress: number, isDisabled = false) => (
    <AnimatedProgressHalfCircle
      progress={progress}
      strokeWidth={18}
      gaugeHeight={270}
      isDisabled={isDisabled}
    />
  );
  const arcs = () => screen.UNSAFE_getAllByType(Arc).map(({ props }) => props);
  const { rerender } = render(halfCircle(1.5));
  act(() => jest.advanceTimersByTime(900));
  const [track, filling] = arcs();
  expect(filling?.shown).toBe(1);

  // The props are equal, so `memo` skips the render and the filling stays complete.
  rerender(halfCircle(1.5));
  act(() => jest.advanceTimersByTime(50));
  expect(arcs()[1]?.shown).toBe(1);

  rerender(halfCircle(0.5, true));
  // The layout effect has reset the filling already, before any timer advances.
  expect(arcs()[1]?.shown).toBe(0);
  act(() => jest.advanceTimersByTime(900));
  expect(arcs()[1]?.shown).toBe(0.5);
  // `isDisabled` changes the colour of the filling only, so the track must keep its own.
  expect(arcs()[0]?.color).toBe(track?.color);
  expect(arcs()[1]?.color).not.toBe(filling?.color);
});
