export type LoggedRequest = {
  method: string;
  path: string;
  parameters: Record<string, string>;
  /** Date and time in ISO 8601. */
  time: string;
  /** Number of the session. Null before the first sign-in. */
  session: number | null;
  /** Status of the answer. Null while the request is under way. */
  status: number | null;
};

const SECRETS = new Set([
  'codsec',
  'codsec_old',
  'codsec_new',
  'code',
  'jeton',
  'ktoken_pdc',
  'ktoken_bio',
  'bio_hash_database',
  'ACTIVATION_CODE',
  'JETON_CA',
]);

export class RequestLog {
  private requests: LoggedRequest[] = [];

  /** Returns the requests whose path ends with `path`, the oldest first. */
  read(path = ''): LoggedRequest[] {
    return this.requests.filter((request) => request.path.endsWith(path));
  }

  clear() {
    this.requests = [];
  }

  /** Adds a request. The caller fills in the status of the returned entry when it knows the answer. */
  async write(request: ReadableRequest, session: number | null): Promise<LoggedRequest> {
    const entry: LoggedRequest = {
      method: request.method,
      path: new URL(request.url).pathname,
      parameters: await parametersOf(request),
      time: new Date().toISOString(),
      session,
      status: null,
    };
    this.requests.push(entry);
    return entry;
  }
}

export type ReadableRequest = { method: string; url: string; text: () => Promise<string> };

/** Returns the parameters of the address and the form. Secret ones are masked. */
export const parametersOf = async (request: ReadableRequest): Promise<Record<string, string>> => {
  const form = new URLSearchParams(request.method === 'POST' ? await request.text() : '');
  return Object.fromEntries(
    [...new URL(request.url).searchParams, ...form].map(([name, value]) => [
      name,
      SECRETS.has(name) && value ? '***' : value,
    ]),
  );
};
