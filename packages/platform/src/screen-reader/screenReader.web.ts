import type { View } from 'react-native';

export const screenReader = {
  /**
   * Always reports false, because browsers don't reveal a screen reader. Customers who need spoken keys have
   * to ask for them.
   */
  follow: (onChange: (isActive: boolean) => void) => {
    onChange(false);
    return () => {};
  },

  /**
   * Gives the keyboard focus to the content of this view, and names the content after its first text.
   * Otherwise, a screen reader would say nothing.
   */
  moveInto: (view: View): void => {
    const content = (view as unknown as HTMLElement).firstElementChild as HTMLElement;
    const text = document.createTreeWalker(content, NodeFilter.SHOW_TEXT).nextNode();
    content.role = 'group';
    content.ariaLabel = text?.textContent ?? null;
    content.tabIndex = -1;
    content.style.outline = 'none';
    content.focus({ preventScroll: true });
  },
};
