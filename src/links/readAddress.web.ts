import { ACTION_SCHEME } from './prefixes';

/** The address of a browser counts as the link with the same path. */
export const readAddress = (): string | null => {
  const { pathname, search } = window.location;
  return pathname === '/' ? null : `${ACTION_SCHEME}:/${pathname}${search}`;
};
