/**
 * Receives an SMS that ends with the application's own hash. Android allows this without access to other
 * messages.
 */
export type SmsRetriever = {
  /** Starts to wait for an SMS. Returns false if this isn't possible. */
  startSmsRetriever: () => Promise<boolean>;
  /** Returns the application's hash, or an empty text if the system has none. */
  getAppHash: () => Promise<string>;
  /** Listens for an SMS, instead of the previous listener. Returns a function that stops this. */
  listen: (onSms: (sms: { message?: string }) => void) => () => void;
};
