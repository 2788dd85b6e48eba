import type { View } from 'react-native';

/**
 * Moves the keyboard's focus to the first control of this view, unless it is there already. A long message still shows
 * its beginning.
 */
export const giveFocus = (view: View): void => {
  const element = view as unknown as HTMLElement;
  if (!element.contains(document.activeElement)) {
    element
      .querySelector<HTMLElement>('input, textarea, select, [tabindex="0"]')
      ?.focus({ preventScroll: true });
  }
};
