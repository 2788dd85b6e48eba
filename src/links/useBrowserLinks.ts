/** On phones the navigation kit asks for the links by itself. */
export const useBrowserLinks = (): void => {};
