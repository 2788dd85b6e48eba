import { AuthenticationQueueManager } from '@zq/authentication';
import { useEffect, type PropsWithChildren } from 'react';
import { isSecondTouch, type Touch } from './doublePress';

type Press = { touch: Touch | undefined; control: Element; x: number; y: number };

let first: Press | undefined;

/**
 * Stops the second half of a double press if the control that got the first half is gone. Otherwise it would
 * press whatever lies there now. On a keypad, two fast presses both count, because the first key is still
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
  const touch = readTouch(event as PointerEvent);
  if (!isSecondHalf(event, touch)) {
    const target = event.target as Element;
    first = { touch, control: target.closest(CONTROLS) ?? target, x: event.clientX, y: event.clientY };
    AuthenticationQueueManager.noteAct();
  } else if (first && !isInPlace(first)) {
    event.preventDefault();
    event.stopPropagation();
  }
};

/** Keeps the second half of a double press from selecting text on the new page. */
const selectNothing = (event: MouseEvent) => {
  if (event.detail > 1 && first && !isInPlace(first)) {
    event.preventDefault();
  }
};

const CONTROLS = 'a, button, input, textarea, select, [role], [tabindex]';

/** True if the control is still there, and nothing covers it. */
const isInPlace = ({ control, x, y }: Press) => control.contains(document.elementFromPoint(x, y));

/**
 * True for the second half of a double press. Browsers count fast clicks in `detail`, but some don't count
 * touches. The count goes on while a customer clicks steadily, for example through slides, so only even
 * numbers are second halves.
 */
const isSecondHalf = ({ detail }: MouseEvent, touch: Touch | undefined): boolean =>
  (detail > 0 && detail % 2 === 0) || Boolean(touch && first?.touch && isSecondTouch(first.touch, touch));

/** Returns undefined for a press with a mouse or a keyboard. */
const readTouch = ({ pointerType, timeStamp, pageX, pageY }: PointerEvent): Touch | undefined =>
  pointerType === 'touch' ? { timestamp: timeStamp, pageX, pageY } : undefined;
