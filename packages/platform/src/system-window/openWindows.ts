const open = new Set<object>();

/** The windows that lie over the application on an iPhone. */
export const openWindows = {
  areThere: (): boolean => open.size > 0,
  /** Counts one more, until the function is called that this gives. */
  add: (): (() => void) => {
    const window = {};
    open.add(window);
    return () => void open.delete(window);
  },
};
