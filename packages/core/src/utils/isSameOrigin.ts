/** Whether an address stands on the site of another one. What can't be read stands nowhere. */
export const isSameOrigin = (address: string, site: string): boolean =>
  URL.canParse(address) && URL.canParse(site) && new URL(address).origin === new URL(site).origin;
