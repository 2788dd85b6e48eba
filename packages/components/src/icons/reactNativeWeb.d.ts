/** The browser's kit, which has no types of its own. */
declare module 'react-native-web' {
  import type { ReactElement } from 'react';

  export const unstable_createElement: (element: string, properties: object) => ReactElement;
}
