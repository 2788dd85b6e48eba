/** Does nothing, because a browser has no such key. */
export const useHardwareBack = (_onBackPress: () => unknown): void => {};

export const useHardwareBackInFront = useHardwareBack;
