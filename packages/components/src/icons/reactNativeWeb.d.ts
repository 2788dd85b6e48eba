/** Types for `react-native-web`, which has none. */
declare module 'react-native-web' {
  import type { ReactElement } from 'react';

  export const unstable_createElement: (element: string, properties: object) => ReactElement;
}
