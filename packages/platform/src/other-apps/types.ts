/** Other applications on this phone, by their identifiers. */
export type OtherApps = {
  isInstalled: (packageId: string) => Promise<boolean>;
  /** Returns true if the application has opened. */
  open: (packageId: string) => Promise<boolean>;
};
