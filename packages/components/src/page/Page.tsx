import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme, type Theme } from '../theme';
import { getPaddings, type ForceInset } from './getPaddings';
import { OrientationChangeProvider } from './OrientationChangeProvider';

export type PageKind = keyof Theme['components']['common']['page'];

export type PageProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  pointerEvents?: ViewProps['pointerEvents'];
  kind?: PageKind;
  /** Replaces the default policy whole: an edge that it leaves out gets no inset. */
  forceInset?: ForceInset;
};

/** The outer frame of every screen. */
export const Page = ({ children, style, pointerEvents, kind = 'default', forceInset }: PageProps) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <OrientationChangeProvider>
      <View
        pointerEvents={pointerEvents}
        style={[
          styles.screen,
          useTheme().components.common.page[kind],
          style,
          getPaddings(top, bottom, forceInset),
        ]}
      >
        {children}
      </View>
    </OrientationChangeProvider>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
