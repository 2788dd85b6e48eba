/** Height of the tabs in the header of the home page. */
export const NAVBAR_HEIGHT = 40;
/** Height of the icons above the tabs, which hide while the page scrolls. */
export const ICON_BAR_HEIGHT = 36;
