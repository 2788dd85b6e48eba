/** Browsers don't tell: whoever needs spoken keys has to ask for them. */
export const screenReader = {
  follow: (onChange: (isActive: boolean) => void) => {
    onChange(false);
    return () => {};
  },
};
