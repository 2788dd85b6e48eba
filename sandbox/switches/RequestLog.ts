export type LoggedRequest = {
  method: string;
  path: string;
  /** Of the address and the form, secret ones masked. */
  parameters: Record<string, string>;
  /** ISO 8601 */
  time: string;
  /** Number of the session, nothing before the first sign-in. */
  session: number | null;
};

const SECRETS = new Set(['codsec', 'code', 'jeton', 'ktoken_pdc', 'ktoken_bio', 'bio_hash_database']);

export class RequestLog {
  private requests: LoggedRequest[] = [];

  /** Oldest first. */
  read(path = ''): LoggedRequest[] {
    return this.requests.filter((request) => request.path.endsWith(path));
  }

  clear() {
    this.requests = [];
  }

  async write(request: { method: string; url: string; text: () => Promise<string> }, session: number | null) {
    const { pathname, searchParams } = new URL(request.url);
    const form = new URLSearchParams(request.method === 'POST' ? await request.text() : '');
    this.requests.push({
      method: request.method,
      path: pathname,
      parameters: Object.fromEntries(
        [...searchParams, ...form].map(([name, value]) => [name, SECRETS.has(name) && value ? '***' : value]),
      ),
      time: new Date().toISOString(),
      session,
    });
  }
}
