export type SystemAlert = {
  title: string;
  message?: string;
  /** The system adds its own when there is none. */
  buttons?: { text: string; isCancel?: boolean }[];
  /** On Android and in browsers it can also be left without an answer. */
  isCancelable?: boolean;
};
