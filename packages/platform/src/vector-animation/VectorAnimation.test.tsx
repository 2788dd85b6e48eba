/*
 * Checks which calls VectorAnimation causes on the Lottie view, whose methods are replaced by
 * spies. Orders arrive through the ref, and changes of the motion setting through the listener
 * that the component has registered.
 */
import { act, render, screen } from '@testing-library/react-native';
import LottieView from 'lottie-react-native';
import { createRef } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { AnimationDocument, VectorAnimationHandle } from './types';
import { VectorAnimation } from './VectorAnimation';

const drawing: AnimationDocument = { v: '5.7.0', fr: 30, ip: 0, op: 60, w: 10, h: 10, layers: [] };

test('plays on request, and shows a still picture if the system asks for reduced motion', () => {
  const play = jest.spyOn(LottieView.prototype, 'play').mockImplementation();
  const reset = jest.spyOn(LottieView.prototype, 'reset').mockImplementation();
  const pause = jest.spyOn(LottieView.prototype, 'pause').mockImplementation();
  const animation = createRef<VectorAnimationHandle>();
  render(<VectorAnimation ref={animation} source={drawing} />);
  expect(play).not.toHaveBeenCalled();

  act(() => animation.current?.play());
  expect(play).toHaveBeenCalledTimes(1);
  // Without autoPlay, the first order is a reset, so the view was already reset once when it
  // mounted.
  reset.mockClear();
  act(() => animation.current?.reset());
  expect(reset).toHaveBeenCalledTimes(1);

  const follow = jest.spyOn(AccessibilityInfo, 'addEventListener') as unknown as jest.SpyInstance<
    unknown,
    [event: string, onChange: (isReduced: boolean) => void]
  >;
  // The listener was registered during the render, before spyOn was called here. Its call is still
  // found because addEventListener was a mock by then, and spyOn returns an existing mock with its
  // calls.
  const [, changeMotion] = follow.mock.calls.find(([event]) => event === 'reduceMotionChanged')!;
  act(() => changeMotion(true));
  act(() => animation.current?.play());
  expect(play).toHaveBeenCalledTimes(1);
  expect(pause).toHaveBeenCalled();
  // A drawing that doesn't loop rests at its end. A loop would rest at 0.5.
  expect(screen.UNSAFE_getByType(LottieView).props.progress).toBe(1);

  act(() => changeMotion(false));
  // The play order given during reduced motion was kept, and is carried out now.
  expect(play).toHaveBeenCalledTimes(2);
});
