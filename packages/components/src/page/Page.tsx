import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { useTheme, type Theme } from '../theme';
import { ColumnContext, usePageColumn } from './column';
import { useScreenInsets } from './edges';
import { getPaddings, type ForceInset } from './getPaddings';
import { OrientationChangeProvider } from './OrientationChangeProvider';

export type PageKind = keyof Theme['components']['common']['page'];

export type PageProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  pointerEvents?: ViewProps['pointerEvents'];
  kind?: PageKind;
  /**
   * Edges on which the page keeps clear of the device's bars. Replaces all defaults, so an edge that it
   * leaves out gets no inset.
   */
  forceInset?: ForceInset;
  /** For cameras, tours and web pages, which fill a tablet. All other pages have a column. */
  isWide?: boolean;
};

/** The outer frame of every screen. */
export const Page = ({
  children,
  style,
  pointerEvents,
  kind = 'default',
  forceInset,
  isWide = false,
}: PageProps) => {
  const { top, bottom } = useScreenInsets();
  const column = usePageColumn(isWide);
  return (
    <OrientationChangeProvider>
      <View
        pointerEvents={pointerEvents}
        style={[
          styles.screen,
          useTheme().components.common.page[kind],
          style,
          column.style,
          getPaddings(top, bottom, forceInset),
        ]}
      >
        <ColumnContext value={column.place}>{children}</ColumnContext>
      </View>
    </OrientationChangeProvider>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
