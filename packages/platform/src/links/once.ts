type Open = (url: string) => Promise<void>;

/** Time in which the system comes to the front. Until then, the application still receives presses. */
const PAUSE_MS = 1_000;

/** Returns a function that opens an address only once if the customer presses twice. */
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
