const open = new Set<object>();

/** Windows that are open over the application. Only iPhones have to know. */
export const openWindows = {
  areThere: (): boolean => open.size > 0,
  /** Adds an open window. Returns a function that removes it. */
  add: (): (() => void) => {
    const window = {};
    open.add(window);
    return () => void open.delete(window);
  },
};
