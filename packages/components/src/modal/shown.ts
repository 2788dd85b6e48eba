const shown = new Set<Promise<void>>();

/** Notes that a modal is drawn. Returns the function to call once it no longer is. */
export const noteShown = (): (() => void) => {
  let end = () => {};
  const gone = new Promise<void>((resolve) => {
    end = resolve;
  });
  shown.add(gone);
  // One frame later, the window of the modals has gone, too.
  return () =>
    void requestAnimationFrame(() => {
      shown.delete(gone);
      end();
    });
};

/** Resolves once every modal that is drawn now has gone. */
export const untilGone = async (): Promise<void> => {
  await Promise.all(shown);
};
