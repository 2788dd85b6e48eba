const EXPIRY_IN_MINUTES = 10;

/** Time at which the application went to the background. After ten minutes there, the session has expired. */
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
