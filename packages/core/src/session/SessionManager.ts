const EXPIRY_IN_MINUTES = 10;

/** Remembers when the application last went to the background: ten minutes there end the session. */
export class SessionManager {
  static lastBackgroundTimeInMs: number | null = null;

  static saveCurrentBackgroundTime() {
    SessionManager.lastBackgroundTimeInMs = Date.now();
  }

  static resetLastBackgroundTime() {
    SessionManager.lastBackgroundTimeInMs = null;
  }

  static hasLastBackgroundTimeExpired(): boolean {
    const since = SessionManager.lastBackgroundTimeInMs;
    return since !== null && Math.trunc((Date.now() - since) / 60_000) >= EXPIRY_IN_MINUTES;
  }
}
