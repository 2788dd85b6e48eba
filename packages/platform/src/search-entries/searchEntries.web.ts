import type { SearchEntries } from './types';

/** The application asks for this on phones of one kind only. */
export const searchEntries: SearchEntries = {
  index: async () => {},
  getInitial: async () => null,
  listen: () => () => {},
};
