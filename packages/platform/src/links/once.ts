type Open = (url: string) => Promise<void>;

/** Until the system has come to the front, the application takes presses. */
const PAUSE_MS = 1_000;

/** An address that is opened already is not opened a second time by the same press. */
export const once = (open: Open): Open => {
  let latest = { url: '', at: 0 };
  return async (url) => {
    if (url === latest.url && Date.now() - latest.at < PAUSE_MS) {
      return;
    }
    latest = { url, at: Date.now() };
    try {
      await open(url);
    } catch (error) {
      latest = { url: '', at: 0 };
      throw error;
    }
  };
};
