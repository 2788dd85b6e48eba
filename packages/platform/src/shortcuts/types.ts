/** An entry of the menu that a long press on the application's icon opens. */
export type Shortcut = {
  type: string;
  title: string;
  /** An image of the native application. */
  icon: string;
  userInfo: { url: string };
};

export type Shortcuts = {
  set: (shortcuts: readonly Shortcut[]) => Promise<void>;
  /** The shortcut that started the program. */
  getInitial: () => Promise<Pick<Shortcut, 'userInfo'> | null>;
  /** Gives a function that stops listening. */
  listen: (onTap: (shortcut: Pick<Shortcut, 'userInfo'>) => void) => () => void;
};
