export type SystemAlert = {
  title: string;
  message?: string;
  /** Without any, the dialog has the button "OK". */
  buttons?: { text: string; isCancel?: boolean }[];
  /** On Android and in browsers, the customer can then close the dialog without an answer. */
  isCancelable?: boolean;
};
