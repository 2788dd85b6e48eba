/** Does nothing on a phone, whose back key closes what is in front. */
export const useBrowserArrows = (): void => {};
