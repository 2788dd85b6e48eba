import type { ReactNode } from 'react';

/**
 * Returns what a screen reader says for these children, or undefined if they contain more than plain text.
 */
export const textOf = (children: ReactNode): string | undefined => {
  const parts = Array.isArray(children) ? children : [children];
  const isText = parts.every((part) => typeof part !== 'object' || part === null);
  const text = isText ? parts.filter((part) => typeof part !== 'boolean' && part != null).join('') : '';
  return text || undefined;
};
