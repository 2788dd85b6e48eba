import type { View } from 'react-native';

/**
 * Moves the keyboard focus to the first control in this view, unless the focus is already inside. Doesn't
 * scroll, so that a long message still shows its beginning.
 */
export const giveFocus = (view: View): void => {
  const element = view as unknown as HTMLElement;
  if (!element.contains(document.activeElement)) {
    element
      .querySelector<HTMLElement>('input, textarea, select, [tabindex="0"]')
      ?.focus({ preventScroll: true });
  }
};
