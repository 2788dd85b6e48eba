/** Applications of others on this phone, by their identifiers. */
export type OtherApps = {
  isInstalled: (packageId: string) => Promise<boolean>;
  /** Tells whether it did open. */
  open: (packageId: string) => Promise<boolean>;
};
