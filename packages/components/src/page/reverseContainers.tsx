/*
 * Wraps three scrolling containers so that each takes its look from the theme's page styles,
 * chosen by `kind`. The caller's props are spread first, so the values worked out here replace
 * them, while the caller's own style is merged in after the theme's. Both lists also use
 * `useListColumn`, whose styles come last and so win over the caller's.
 */
import type { Ref } from 'react';
import {
  FlatList,
  Platform,
  SectionList,
  StyleSheet,
  type FlatListProps,
  type ScrollView,
  type ScrollViewProps,
  type SectionListProps,
} from 'react-native';
import { useTheme } from '../theme';
import { useListColumn } from './column';
import type { PageKind } from './Page';
import { PageScrollView } from './PageScrollView';

/**
 * Props of the containers below. `ref` refers to the scrolling container itself, so that a screen can scroll
 * it.
 */
type Reverse<Container> = { kind?: PageKind; ref?: Ref<Container> };

// Without this, Android would stretch the whole page under the finger.
const overScroll = (mode: ScrollViewProps['overScrollMode']) => (Platform.OS === 'android' ? 'never' : mode);

const usePageLook = (kind: PageKind = 'default') => useTheme().components.common.page[kind];

/** Scrolling containers with the background of a page. */
export const StyledReverseScrollView = ({
  kind,
  bounces = false,
  overScrollMode,
  style,
  ...props
}: ScrollViewProps & Reverse<ScrollView>) => (
  <PageScrollView
    {...props}
    bounces={bounces}
    overScrollMode={overScroll(overScrollMode)}
    style={[usePageLook(kind), styles.growing, style]}
  />
);

/**
 * The comma in `<Item,>` keeps the type parameter from being read as a JSX tag.
 */
export const StyledReverseFlatList = <Item,>({
  kind,
  style,
  contentContainerStyle,
  ...props
}: FlatListProps<Item> & Reverse<FlatList<Item>>) => {
  const column = useListColumn();
  return (
    <FlatList
      {...props}
      style={[usePageLook(kind), styles.growing, style, column.outside]}
      contentContainerStyle={[contentContainerStyle, column.inside]}
    />
  );
};

/**
 * Here `growing` goes to the content rather than to the list, so the content of a short list can
 * still fill the visible height.
 */
export const StyledReverseSectionList = <Item, Section>({
  kind,
  overScrollMode,
  style,
  contentContainerStyle,
  ...props
}: SectionListProps<Item, Section> & Reverse<SectionList<Item, Section>>) => {
  const column = useListColumn();
  return (
    <SectionList
      {...props}
      overScrollMode={overScroll(overScrollMode)}
      style={[usePageLook(kind), style, column.outside]}
      contentContainerStyle={[styles.growing, contentContainerStyle, column.inside]}
    />
  );
};

const styles = StyleSheet.create({ growing: { flexGrow: 1 } });
