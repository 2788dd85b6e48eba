export type CrashReporter = {
  /** Adds a line to the next report. */
  log: (message: string) => void;
  /**
   * Reports an error, or anything else that was thrown, that didn't end the application. `origin` has the form
   * "function#step".
   */
  recordError: (thrown: unknown, origin?: string) => void;
  setUserId: (id: string) => void;
  /** Ends the application, to test the reports. */
  crash: () => void;
};
