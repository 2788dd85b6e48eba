import { ACTION_SCHEME } from './prefixes';

/** Returns the browser's address as a link with the same path. */
export const readAddress = (): string | null => {
  const { pathname, search } = window.location;
  return pathname === '/' ? null : `${ACTION_SCHEME}:/${pathname}${search}`;
};
