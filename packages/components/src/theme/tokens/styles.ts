import type { ViewStyle } from 'react-native';

/** A token table whose rows are looks, ready to be laid over one another. */
export type Styles<Style = ViewStyle> = Record<string, Style>;
