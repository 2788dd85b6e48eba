import { AuthenticationQueueManager } from '@zq/authentication';
import { useEffect, type PropsWithChildren } from 'react';
import { isSecondTouch } from './doublePress';

type Pressed = { control: Element; x: number; y: number };

let first: Pressed | undefined;

/**
 * One press is one press, wherever it lands: the second half of a double one was meant for the control that got the
 * first, and reaches nothing that has taken its place. Two keys typed fast are two presses, for the first one is still
 * there.
 */
export const PressGuard = ({ children }: PropsWithChildren) => {
  useEffect(() => {
    document.addEventListener('click', stopStrayPress, true);
    document.addEventListener('mousedown', selectNothing, true);
    document.addEventListener('keydown', AuthenticationQueueManager.noteAct, true);
    return () => {
      document.removeEventListener('click', stopStrayPress, true);
      document.removeEventListener('mousedown', selectNothing, true);
      document.removeEventListener('keydown', AuthenticationQueueManager.noteAct, true);
    };
  }, []);
  return children;
};

const stopStrayPress = (event: MouseEvent) => {
  if (!isSecondHalf(event as PointerEvent)) {
    const target = event.target as Element;
    first = { control: target.closest(CONTROLS) ?? target, x: event.clientX, y: event.clientY };
    AuthenticationQueueManager.noteAct();
  } else if (first && !isInPlace(first)) {
    event.preventDefault();
    event.stopPropagation();
  }
};

/** A second half selects a word, or the whole page that has just come. */
const selectNothing = (event: MouseEvent) => {
  if (event.detail > 1 && first && !isInPlace(first)) {
    event.preventDefault();
  }
};

const CONTROLS = 'a, button, input, textarea, select, [role], [tabindex]';

/** Nothing lies over the control either. */
const isInPlace = ({ control, x, y }: Pressed) => control.contains(document.elementFromPoint(x, y));

/**
 * A browser counts the clicks of a mouse, but not every one counts touches. It goes on counting while somebody clicks
 * steadily, say from slide to slide: the third click is a press of its own.
 */
const isSecondHalf = ({ detail, pointerType, timeStamp, pageX, pageY }: PointerEvent): boolean =>
  (detail > 0 && detail % 2 === 0) ||
  (pointerType === 'touch' && isSecondTouch({ timestamp: timeStamp, pageX, pageY }));
