/** Phones keep their focus on what is in sight. */
export const useShowForKeyboard = (_show: () => void): void => {};
