/** A phone's back key closes what is in front by itself. */
export const useBrowserArrows = (): void => {};
