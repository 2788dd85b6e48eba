/** The product tab bar of the home header. */
export const NAVBAR_HEIGHT = 40;
/** The row of icons above it, which hides while the home screen scrolls. */
export const ICON_BAR_HEIGHT = 36;
