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
    if (since === null) {
      return false;
    }
    const minutes = Math.trunc((Date.now() - since) / 60_000);
    // Somebody has set the clock back, so nobody knows how long the application was in the background. Phones
    // correct their own clock by seconds only.
    const wasClockSetBack = minutes < 0;
    return wasClockSetBack || minutes >= EXPIRY_IN_MINUTES;
  }
}
