/*
 * Measures a view again on each frame for as long as the component is mounted, and re-renders it
 * only when the box has changed.
 */
import { useEffect, useState, type RefObject } from 'react';
import type { View } from 'react-native';
import type { Size } from './maskPath';

type Box = { position: { x: number; y: number }; size: Size };

/** Returns the position and size of a view, even while it scrolls into sight or turns with the device. */
export const useBoxOf = (target: RefObject<View | null>): Box | undefined => {
  const [box, setBox] = useState<Box>();
  useEffect(() => {
    let frame = 0;
    const measure = () => {
      // While the ref is empty nothing is measured, but the loop goes on and picks the view up
      // later. Returning the known object for equal numbers lets React skip the render.
      target.current?.measureInWindow((x, y, width, height) =>
        setBox((known) =>
          known && isSame(known, x, y, width, height)
            ? known
            : { position: { x, y }, size: { width, height } },
        ),
      );
      frame = requestAnimationFrame(measure);
    };
    measure();
    // `frame` holds the latest request, so this ends the loop.
    return () => cancelAnimationFrame(frame);
  }, [target]);
  // Undefined until the first measurement has been reported.
  return box;
};

const isSame = ({ position, size }: Box, x: number, y: number, width: number, height: number) =>
  position.x === x && position.y === y && size.width === width && size.height === height;
