import type { SearchEntries } from './types';

/** Does nothing, because the application uses this only on iPhones. */
export const searchEntries: SearchEntries = {
  index: async () => {},
  getInitial: async () => null,
  listen: () => () => {},
};
