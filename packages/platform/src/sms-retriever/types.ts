/** Android hands an application the SMS that ends with its own hash, without access to the other ones. */
export type SmsRetriever = {
  /** False where no such SMS can be waited for. */
  startSmsRetriever: () => Promise<boolean>;
  /** Empty where the system has none. */
  getAppHash: () => Promise<string>;
  /** Takes the place of whoever listened before; gives the function that ends it. */
  listen: (onSms: (sms: { message?: string }) => void) => () => void;
};
