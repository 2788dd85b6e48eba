/** A browser has no such button. */
export const useHardwareBack = (_onBackPress: () => void): void => {};
