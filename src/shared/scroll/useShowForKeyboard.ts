/** Does nothing, because phones only focus visible controls. */
export const useShowForKeyboard = (_show: () => void): void => {};
