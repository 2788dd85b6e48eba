export type CrashReporter = {
  /** Leaves a breadcrumb for the next report. */
  log: (message: string) => void;
  /** Reports an error that the application survived; the origin reads "function#step". */
  recordError: (error: Error, origin?: string) => void;
  setUserId: (id: string) => void;
  /** Ends the application, to try the reporter out. */
  crash: () => void;
};
