/** True if both addresses are valid and belong to the same site. */
export const isSameOrigin = (address: string, site: string): boolean =>
  URL.canParse(address) && URL.canParse(site) && new URL(address).origin === new URL(site).origin;
