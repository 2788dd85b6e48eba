/** Links that open the application, or that reach it while it runs. */
export type IncomingLinks = {
  /** The link that started the program. */
  getInitialLink: () => Promise<string | null>;
  /** Gives a function that stops listening. */
  listen: (follow: (link: string) => void) => () => void;
};
