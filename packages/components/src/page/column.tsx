import { createContext, useContext, useMemo, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

/**
 * Width of a page's column on a tablet. In a wider one, a name would be too far from the amount at the other
 * end.
 */
export const COLUMN_WIDTH = 640;

type Place = {
  /** Distance from an edge of the window to the page's column. */
  gutter: number;
  /** Distance from that edge to the parent of a list. The list extends by it to reach the edge. */
  reach: number;
};

const WHOLE_WINDOW: Place = { gutter: 0, reach: 0 };

export const ColumnContext = createContext(WHOLE_WINDOW);

/**
 * Returns the column of a page and the style that creates it. A page inside another one uses the outer
 * column.
 */
export const usePageColumn = (isWide: boolean) => {
  const outer = useContext(ColumnContext);
  const { width } = useWindowDimensions();
  const gutter = isWide ? 0 : Math.max(0, (width - COLUMN_WIDTH) / 2);
  const isInside = outer.gutter > 0;
  return {
    place: useMemo(
      () => (isInside ? outer : gutter > 0 ? { gutter, reach: gutter } : WHOLE_WINDOW),
      [isInside, outer, gutter],
    ),
    style: gutter > 0 && !isInside && { paddingHorizontal: gutter },
  };
};

/** Returns the width that a page offers, for components that measure their parts themselves. */
export const useColumnWidth = (): number =>
  useWindowDimensions().width - 2 * useContext(ColumnContext).gutter;

/** Returns a style that extends a part of the column to the edges of the window. */
export const useFullBleed = (): ViewStyle | undefined => {
  const { gutter } = useContext(ColumnContext);
  return gutter > 0 ? { marginHorizontal: -gutter } : undefined;
};

/**
 * Returns styles for a list. With `outside` it reaches the window's edges, so that a finger there can scroll
 * it. With `inside` its content stays in the column.
 */
export const useListColumn = () => {
  const { gutter, reach } = useContext(ColumnContext);
  return {
    gutter,
    outside: reach > 0 ? { marginHorizontal: -reach } : undefined,
    inside: gutter > 0 ? { marginHorizontal: gutter } : undefined,
  };
};

/**
 * Frame for pages that a swipe turns. Each is as wide as the window, and its lists keep their content in the
 * column.
 */
export const WindowWide = ({ children }: { children: ReactNode }) => {
  const { gutter } = useContext(ColumnContext);
  return (
    <ColumnContext value={useMemo(() => ({ gutter, reach: 0 }), [gutter])}>
      <View style={[styles.whole, useFullBleed()]}>{children}</View>
    </ColumnContext>
  );
};

/** Frame for content in a `WindowWide` that isn't a list. */
export const InColumn = ({ children }: { children: ReactNode }) => {
  const { gutter, reach } = useContext(ColumnContext);
  return <View style={{ marginHorizontal: gutter - reach }}>{children}</View>;
};

const styles = StyleSheet.create({ whole: { flex: 1 } });
