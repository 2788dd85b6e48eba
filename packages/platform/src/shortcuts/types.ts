/** Entry of the menu that opens on a long press on the application's icon. */
export type Shortcut = {
  type: string;
  title: string;
  /** Name of an image in the native application. */
  icon: string;
  userInfo: { url: string };
};

export type Shortcuts = {
  set: (shortcuts: readonly Shortcut[]) => Promise<void>;
  /** Returns the shortcut that started the program, or null. */
  getInitial: () => Promise<Pick<Shortcut, 'userInfo'> | null>;
  /** Returns a function that stops listening. */
  listen: (onTap: (shortcut: Pick<Shortcut, 'userInfo'>) => void) => () => void;
};
