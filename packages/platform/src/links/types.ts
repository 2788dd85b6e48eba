/** Links that start the application, or arrive while it runs. */
export type IncomingLinks = {
  /** Returns the link that started the program, or null. */
  getInitialLink: () => Promise<string | null>;
  /** Returns a function that stops listening. */
  listen: (follow: (link: string) => void) => () => void;
};
