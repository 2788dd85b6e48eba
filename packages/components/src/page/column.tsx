import { createContext, useContext, useMemo, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

/** On a tablet, a name at one edge would stand too far from its amount at the other. */
export const COLUMN_WIDTH = 640;

type Place = {
  /** From an edge of the window to the column in which a page writes. */
  gutter: number;
  /** How far the lists in it lie from that edge. */
  reach: number;
};

const WHOLE_WINDOW: Place = { gutter: 0, reach: 0 };

export const ColumnContext = createContext(WHOLE_WINDOW);

/** Where a page puts what it holds. One inside another stands in its column already. */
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

/** The room that a page gives to what measures its parts itself. */
export const useColumnWidth = (): number =>
  useWindowDimensions().width - 2 * useContext(ColumnContext).gutter;

/** Brings a part of the column out to the edges of the window. */
export const useWindowWide = (): ViewStyle | undefined => {
  const { gutter } = useContext(ColumnContext);
  return gutter > 0 ? { marginHorizontal: -gutter } : undefined;
};

/** A list can be moved from the edges of the window, while what it holds stays in the column. */
export const useListColumn = () => {
  const { gutter, reach } = useContext(ColumnContext);
  return {
    gutter,
    outside: reach > 0 ? { marginHorizontal: -reach } : undefined,
    inside: gutter > 0 ? { marginHorizontal: gutter } : undefined,
  };
};

/** Around pages that a swipe turns: each is as wide as the window, and its lists write in the column. */
export const WindowWide = ({ children }: { children: ReactNode }) => {
  const { gutter } = useContext(ColumnContext);
  return (
    <ColumnContext value={useMemo(() => ({ gutter, reach: 0 }), [gutter])}>
      <View style={[styles.whole, useWindowWide()]}>{children}</View>
    </ColumnContext>
  );
};

/** Anything but a list, beside the lists of such a page. */
export const InColumn = ({ children }: { children: ReactNode }) => {
  const { gutter, reach } = useContext(ColumnContext);
  return <View style={{ marginHorizontal: gutter - reach }}>{children}</View>;
};

const styles = StyleSheet.create({ whole: { flex: 1 } });
