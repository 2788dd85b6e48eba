/**
 * Always reports false, because browsers don't reveal a screen reader. Customers who need spoken keys have to
 * ask for them.
 */
export const screenReader = {
  follow: (onChange: (isActive: boolean) => void) => {
    onChange(false);
    return () => {};
  },
};
