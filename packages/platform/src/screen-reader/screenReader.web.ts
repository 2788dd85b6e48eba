/** Browsers don't tell. */
export const screenReader = { follow: (_onChange: (isActive: boolean) => void) => () => {} };
