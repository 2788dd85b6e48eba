/*
 * Turns a long press and the movement after it into a new order of the rows. The gesture and the
 * frame callback work on shared values, while `take` and `drop` run on the JavaScript thread,
 * where they update React and report the order. A moving finger and a scrolling list both end in
 * `follow`, which computes the row's position and the places again. The caller must pass
 * `scrollViewProps` to the scroll view around the rows, because measuring and scrolling need its
 * ref and the height of its content.
 */
import { useLatest } from '@zq/platform';
import { useEffect, useMemo, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  measure,
  scrollTo,
  useAnimatedRef,
  useFrameCallback,
  useScrollOffset,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import type Animated from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { moveTo, orderOf, placesOf, ROW_PITCH, scrollStep, type Places } from './dragRules';

const LONG_PRESS_MS = 250;

/** Values that place the rows during a drag. They change without the JavaScript thread. */
export type Dragging = {
  places: SharedValue<Places>;
  /** Row under the finger. `top` is its distance from the place of the first row. */
  held: SharedValue<string | null>;
  top: SharedValue<number>;
};

/** Lets the customer drag a row of a list to another place after a long press. */
export const useDragging = (types: readonly string[], onDrop: (order: string[]) => void) => {
  const places = useSharedValue(placesOf(types));
  const held = useSharedValue<string | null>(null);
  const top = useSharedValue(0);
  // State at the moment when the long press succeeds. `follow` measures all later movement against
  // it.
  const start = useSharedValue({ top: 0, scroll: 0, listTop: 0, listHeight: 0 });
  const finger = useSharedValue({ moved: 0, y: 0 });
  const contentHeight = useSharedValue(0);
  const latest = useLatest({ types, onDrop });
  const [heldRow, setHeldRow] = useState<string | null>(null);

  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const scroll = useScrollOffset(scrollView);

  // A string is compared by its value, so a new array with the same types doesn't reset the
  // places. The types must not contain commas.
  const order = types.join();
  useEffect(() => {
    places.set(placesOf(order.split(',')));
  }, [places, order]);

  const follow = () => {
    'worklet';
    const type = held.get();
    if (type !== null) {
      // Scrolling moves the row too. If it started at 144, the finger moved by 30 and the list
      // scrolled by 14, the row is at 188, which rounds to place 3.
      top.set(start.get().top + finger.get().moved + scroll.get() - start.get().scroll);
      places.set(moveTo(places.get(), type, top.get()));
    }
  };

  const scrolling = useFrameCallback(() => {
    'worklet';
    const { listTop, listHeight } = start.get();
    const step = held.get() === null ? 0 : scrollStep(finger.get().y - listTop, listHeight);
    if (step !== 0) {
      const end = Math.max(0, contentHeight.get() - listHeight);
      scrollTo(scrollView, 0, Math.max(0, Math.min(end, scroll.get() + step)), false);
      // A finger that rests near an edge sends no updates, so the row has to follow the list from
      // here.
      follow();
    }
  }, false);

  const take = (type: string) => {
    setHeldRow(type);
    scrolling.setActive(true);
  };
  const drop = (dropped: Places) => {
    setHeldRow(null);
    scrolling.setActive(false);
    // If the list has changed during the drag, for example because the session ended, this order no longer
    // fits.
    const order = orderOf(dropped);
    if (order.length === latest.current.types.length) {
      latest.current.onDrop(order);
    }
  };

  const gestureFor = (type: string) =>
    Gesture.Pan()
      .activateAfterLongPress(LONG_PRESS_MS)
      .onStart(({ absoluteY }) => {
        const list = measure(scrollView);
        const rowTop = places.get()[type] * ROW_PITCH;
        start.set({
          top: rowTop,
          scroll: scroll.get(),
          listTop: list?.pageY ?? 0,
          listHeight: list?.height ?? 0,
        });
        finger.set({ moved: 0, y: absoluteY });
        top.set(rowTop);
        held.set(type);
        scheduleOnRN(take, type);
      })
      .onUpdate(({ translationY, absoluteY }) => {
        finger.set({ moved: translationY, y: absoluteY });
        follow();
      })
      .onFinalize(() => {
        // A press that was too short to start a drag is finalized as well, and must not drop
        // anything.
        if (held.get() === type) {
          held.set(null);
          scheduleOnRN(drop, places.get());
        }
      });

  const dragging: Dragging = useMemo(() => ({ places, held, top }), [places, held, top]);
  return {
    dragging,
    heldRow,
    gestureFor,
    scrollViewProps: {
      ref: scrollView,
      onContentSizeChange: (_width: number, height: number) => {
        contentHeight.set(height);
      },
    },
  };
};
