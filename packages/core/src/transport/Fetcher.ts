export type FetchRequest = string | Request;
export type FetchFunction = (request: FetchRequest, options?: RequestInit) => Promise<Response>;
export type TransportMode = 'sequential' | 'parallel';
type ModeListener = (mode: TransportMode) => void;

export type PerformanceInspector<Metric = unknown> = {
  start: (url: string, method: string) => Metric | Promise<Metric>;
  stop: (
    metric: Metric,
    outcome: { status: number; size: string | null; contentType: string | null },
  ) => void | Promise<void>;
};

const LOCK_LIMIT_MS = 30_000;

/** Sends one exchange: fixed headers, cookies, one request at a time until the bank has answered once. */
export class Fetcher {
  static userAgent = '';
  static acceptLanguage = '';
  static mode: TransportMode = 'sequential';

  private static fetchFunction: FetchFunction = (request, options) => fetch(request, options);
  private static inspector: PerformanceInspector | null = null;
  private static modeListeners: ModeListener[] = [];
  /** Settles when the last request in the line has given the lock back. */
  private static lock: Promise<void> = Promise.resolve();

  static setUserAgent(userAgent: string) {
    Fetcher.userAgent = userAgent;
  }

  static setAcceptLanguage(acceptLanguage: string) {
    Fetcher.acceptLanguage = acceptLanguage;
  }

  static overrideDefaultFetcher(fetchFunction: FetchFunction) {
    Fetcher.fetchFunction = fetchFunction;
  }

  static registerPerformanceInspector<Metric>(inspector: PerformanceInspector<Metric>) {
    Fetcher.inspector = inspector as PerformanceInspector;
  }

  static setMode(mode: TransportMode) {
    Fetcher.mode = mode;
    Fetcher.modeListeners.forEach((listener) => listener(mode));
  }

  static addModeChangeListener(listener: ModeListener) {
    Fetcher.modeListeners.push(listener);
  }

  static removeModeChangeListener(listener: ModeListener) {
    Fetcher.modeListeners = Fetcher.modeListeners.filter((known) => known !== listener);
  }

  static fetch(request: FetchRequest, options: RequestInit = {}): Promise<Response> {
    return measure(Fetcher.inspector, request, options, async () => {
      const release = Fetcher.mode === 'sequential' ? await Fetcher.acquireLock() : undefined;
      try {
        const response = await Fetcher.fetchFunction(request, Fetcher.withFixedOptions(options));
        Fetcher.setMode('parallel');
        return response;
      } finally {
        release?.();
      }
    });
  }

  /** For what is not the bank's business: it lets the requests ahead of it pass, and none ever waits for it. */
  static fetchAside(request: FetchRequest, options: RequestInit = {}): Promise<Response> {
    return measure(Fetcher.inspector, request, options, async () => {
      if (Fetcher.mode === 'sequential') {
        await Fetcher.lock;
      }
      return Fetcher.fetchFunction(request, Fetcher.withFixedOptions(options));
    });
  }

  private static withFixedOptions(options: RequestInit): RequestInit {
    return {
      ...options,
      credentials: 'include',
      // For browsers; see `withoutHttpCache` for phones.
      cache: 'no-store',
      headers: {
        ...(options.headers as Record<string, string> | undefined),
        Accept: 'application/json',
        'User-Agent': Fetcher.userAgent,
        'Accept-Language': Fetcher.acceptLanguage,
        'X-Requested-With': 'XMLHttpRequest',
      },
    };
  }

  /** Waits for the requests ahead, then gives the function that lets the next one go. */
  private static async acquireLock(): Promise<() => void> {
    const ahead = Fetcher.lock;
    let release = () => {};
    Fetcher.lock = new Promise((resolve) => {
      release = resolve;
    });
    await ahead;
    const limit = setTimeout(release, LOCK_LIMIT_MS);
    return () => {
      clearTimeout(limit);
      release();
    };
  }
}

/** Measuring must never fail a request, nor make it wait. */
const measure = async (
  inspector: PerformanceInspector | null,
  request: FetchRequest,
  options: RequestInit,
  exchange: () => Promise<Response>,
): Promise<Response> => {
  const stopMetric = startMetric(inspector, request, options);
  try {
    const response = await exchange();
    stopMetric({
      status: response.status,
      size: response.headers.get('Content-Length'),
      contentType: response.headers.get('Content-Type'),
    });
    return response;
  } catch (error) {
    stopMetric({ status: 500, size: null, contentType: null });
    throw error;
  }
};

type Outcome = Parameters<PerformanceInspector['stop']>[1];

const startMetric = (inspector: PerformanceInspector | null, request: FetchRequest, options: RequestInit) => {
  if (!inspector) {
    return () => {};
  }
  const [url, method] =
    typeof request === 'string' ? [request, options.method ?? 'GET'] : [request.url, request.method];
  const metric = (async () => inspector.start(url, method))();
  metric.catch(() => {});
  return (outcome: Outcome) => {
    metric.then((started) => inspector.stop(started, outcome)).catch(() => {});
  };
};
