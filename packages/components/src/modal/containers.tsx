import { ZQDeviceInfo } from '@zq/platform';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColumnContext, usePageColumn } from '../page/column';
import { useTheme } from '../theme';

const isTablet = ZQDeviceInfo.IS_TABLET;

/** Card in the middle of the screen, without padding. */
export const StyledSimpleModalWrapper = ({ style, ...props }: ViewProps) => {
  const { container } = useTheme().components.modal;
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top + 16, paddingBottom: bottom + 16 }]}>
      <View {...props} style={[container, styles.card, style]} />
    </View>
  );
};

export const StyledModalWrapper = ({ style, ...props }: ViewProps) => (
  <StyledSimpleModalWrapper {...props} style={[styles.spaced, style]} />
);

/**
 * Sheet along the bottom edge, as wide as the window. On a tablet, its content has the same column as a page.
 */
export const StyledPanelWrapper = ({ style, children, ...props }: ViewProps) => {
  const { container } = useTheme().components.modal;
  const { top, bottom } = useSafeAreaInsets();
  const { place } = usePageColumn(false);
  const { paddingHorizontal: margin = 16 } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={[styles.bottomEdge, { paddingTop: top }]}>
      <View
        {...props}
        style={[
          container,
          styles.panel,
          { paddingBottom: 24 + bottom },
          style,
          place.gutter > 0 && { paddingHorizontal: place.gutter + Number(margin) },
        ]}
      >
        <ColumnContext value={place}>{children}</ColumnContext>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: isTablet ? 0 : 16,
    pointerEvents: 'box-none',
  },
  // In a wide browser window, the card keeps the width that it has on a phone.
  card: {
    flexShrink: 1,
    borderRadius: 8,
    overflow: 'hidden',
    // With two applications side by side, half of a tablet's window would be narrower than a button.
    ...(isTablet ? { width: '50%', minWidth: 288 } : { width: '100%', maxWidth: 448 }),
  },
  spaced: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 24 },
  bottomEdge: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  panel: {
    flexShrink: 1,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    paddingHorizontal: 16,
    paddingTop: 24,
  },
});
