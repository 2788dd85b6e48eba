export type CrashReporter = {
  /** Adds a line to the next report. */
  log: (message: string) => void;
  /** Reports an error that didn't end the application. `origin` has the form "function#step". */
  recordError: (error: Error, origin?: string) => void;
  setUserId: (id: string) => void;
  /** Ends the application, to test the reports. */
  crash: () => void;
};
