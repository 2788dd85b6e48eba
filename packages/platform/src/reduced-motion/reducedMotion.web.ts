/**
 * Reads the media query live at each call, so a changed setting needs no stored copy.
 */
const preference = window.matchMedia('(prefers-reduced-motion: reduce)');

export const reducedMotion = {
  isAsked: () => preference.matches,
  follow: (onChange: () => void): (() => void) => {
    preference.addEventListener('change', onChange);
    return () => preference.removeEventListener('change', onChange);
  },
};
