/*
 * Shows the customer's widgets as rows at computed positions and lets a drag move them without a
 * new layout. `useDragging` supplies the gestures and the shared values that the rows read for
 * their position, and it reports a new order as a list of types, which is turned back into widgets
 * for the caller. The header and the footer lie in the same scroll view, so they scroll with the
 * rows.
 */
import { WidgetRow, useListColumn } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, GestureHandlerRootView, type GestureType } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { WidgetConfig } from '../widgetConfiguration';
import { ROW_PITCH } from './dragRules';
import { useDragging, type Dragging } from './useDragging';
import { useStillPage } from './useStillPage';

/**
 * `onReorder` receives the whole list in its new order, while `onHide` receives just the widget
 * whose icon was pressed.
 */
type Props = {
  widgets: readonly WidgetConfig[];
  onReorder: (widgets: WidgetConfig[]) => void;
  onHide: (widget: WidgetConfig) => void;
  header: ReactNode;
  footer: ReactNode;
};

/** List of the customer's widgets. After a long press, the customer can drag a row to another place. */
export const DraggableWidgets = ({ widgets, onReorder, onHide, header, footer }: Props) => {
  // The hook works with types only, so the widgets are sorted by the place of their type in
  // `order`. With widgets A, B and the order B, A, B gets index 0 and comes first. `toSorted`
  // returns a new array and leaves the `widgets` prop untouched.
  const { dragging, heldRow, gestureFor, scrollViewProps } = useDragging(
    widgets.map(({ type }) => type),
    (order) => onReorder(widgets.toSorted((a, b) => order.indexOf(a.type) - order.indexOf(b.type))),
  );
  const rows = useStillPage(heldRow !== null);
  const column = useListColumn();

  // Gesture detectors need a `GestureHandlerRootView` above them. Scrolling is off while a row is
  // held, so that the finger moves the row and not the page. The type serves as the key, so a row
  // keeps its component, and with it its animated position, when the order changes.
  return (
    <GestureHandlerRootView style={[styles.screen, column.outside]}>
      <Animated.ScrollView
        {...scrollViewProps}
        scrollEnabled={heldRow === null}
        contentContainerStyle={column.inside}
      >
        {header}
        <View ref={rows} style={{ height: widgets.length * ROW_PITCH }}>
          {widgets.map((widget, place) => (
            <DraggableRow
              key={widget.type}
              type={widget.type}
              place={place}
              dragging={dragging}
              gesture={gestureFor(widget.type)}
            >
              <WidgetRow
                label={widget.label}
                enabled
                removable={widget.removable}
                isDraggable
                isActive={heldRow === widget.type}
                onPressIcon={() => onHide(widget)}
              />
            </DraggableRow>
          ))}
        </View>
        {footer}
      </Animated.ScrollView>
    </GestureHandlerRootView>
  );
};

type RowProps = {
  type: string;
  place: number;
  dragging: Dragging;
  gesture: GestureType;
  children: ReactNode;
};

/**
 * Row that lies at its place in the list, or under the finger while it is dragged. Its position doesn't
 * depend on the other rows, so nothing jumps when the list gets its new order.
 */
const DraggableRow = ({ type, place, dragging: { places, held, top }, gesture, children }: RowProps) => {
  // Reanimated runs this again when one of the shared values that it reads changes, without a
  // render by React. The held row follows `top` directly and lies above the others, while the
  // other rows glide to their place in 200 ms.
  const position = useAnimatedStyle(() => {
    const isHeld = held.get() === type;
    // `places` may not know a type yet, for example that of a widget just added; the row then uses
    // its place from the list. Place 2 gives a top of 2 × `ROW_PITCH`.
    const restingTop = (places.get()[type] ?? place) * ROW_PITCH;
    return {
      zIndex: isHeld ? 1 : 0,
      transform: [{ translateY: isHeld ? top.get() : withTiming(restingTop, { duration: 200 }) }],
    };
  });
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Animated.View style={[styles.row, position]}>{children}</Animated.View>
    </GestureDetector>
  );
};

/**
 * Rows with an absolute position add no height to their parent, which is why the list sets its own
 * from the number of widgets. Each row is exactly `ROW_PITCH` high, so neighbours touch without
 * overlapping.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  row: { position: 'absolute', left: 16, right: 16, height: ROW_PITCH },
});
