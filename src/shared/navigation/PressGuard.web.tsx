import { AuthenticationQueueManager } from '@zq/authentication';
import { useEffect, type PropsWithChildren } from 'react';
import { isSecondTouch, isSlowSecondTouch, type Touch } from './doublePress';
import { getPlace, isElsewhere, type Place } from './PressGuardPlace';

type Press = { touch: Touch | undefined; control: Element; x: number; y: number; place: Place };

let first: Press | undefined;

/** Does for a browser what `PressGuard.tsx` does for phones. */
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
  if (touch && first?.touch && isElsewhereSince(first) && isSlowSecondTouch(first.touch, touch)) {
    if (getPlace().panels !== first.place.panels) {
      // Some customers press a third time, and would answer a message before they have read it.
      first = { ...first, touch };
    }
    stop(event);
  } else if (!isSecondHalf(event, touch)) {
    const target = event.target as Element;
    const control = target.closest(CONTROLS) ?? target;
    first = { touch, control, x: event.clientX, y: event.clientY, place: getPlace() };
    AuthenticationQueueManager.noteAct();
  } else if (first && !isInPlace(first)) {
    stop(event);
  }
};

const stop = (event: MouseEvent) => {
  event.preventDefault();
  event.stopPropagation();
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

const isElsewhereSince = (press: Press) => isElsewhere(press.place, () => isInPlace(press));

/**
 * True for the second half of a double press. For a mouse, browsers count fast clicks in `detail`. The count
 * goes on while a customer clicks steadily, for example through slides, so only even numbers are second
 * halves.
 */
const isSecondHalf = ({ detail }: MouseEvent, touch: Touch | undefined): boolean =>
  touch ? first?.touch !== undefined && isSecondTouch(first.touch, touch) : detail > 0 && detail % 2 === 0;

/** Returns undefined for a press with a mouse or a keyboard. */
const readTouch = ({ pointerType, timeStamp, pageX, pageY }: PointerEvent): Touch | undefined =>
  pointerType === 'touch' ? { timestamp: timeStamp, pageX, pageY } : undefined;
