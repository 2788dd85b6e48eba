import { followedValue } from '@zq/platform';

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

/**
 * Lowest layer of the transport. Sends a request with fixed headers and with cookies. Until the bank has
 * answered once, only one request is under way at a time.
 */
export class Fetcher {
  static userAgent = '';
  static acceptLanguage = '';
  static mode: TransportMode = 'sequential';

  private static fetchFunction: FetchFunction = (request, options) => fetch(request, options);
  private static inspector: PerformanceInspector | null = null;
  private static modeListeners: ModeListener[] = [];
  /** Resolves once the last request in the queue has released the lock. */
  private static lock: Promise<void> = Promise.resolve();
  /** Resolves once requests may be sent, see `holdUntil`. Null as soon as they may. */
  private static hold: Promise<unknown> | null = null;
  private static readonly isHeld = followedValue(false);
  /** Everything that `duringSession` runs, each with its `isHeard`. */
  private static readonly underWay = new Map<AbortController, () => boolean>();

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

  /** Holds all requests back until `end` is over, and so are all earlier holds. */
  static holdUntil(end: Promise<unknown>) {
    const hold = Promise.allSettled([Fetcher.hold, end]).then(() => {
      if (Fetcher.hold === hold) {
        Fetcher.hold = null;
        Fetcher.isHeld.set(false);
      }
    });
    Fetcher.hold = hold;
    Fetcher.isHeld.set(true);
  }

  /** True while requests are held back. A web page loads past the transport, so it must wait by itself. */
  static useIsHeld(): boolean {
    return Fetcher.isHeld.useValue();
  }

  /**
   * Runs `send`, which asks the bank. Its signal aborts when the session ends, because the cookies of a late
   * answer would open the accounts again without a code. Services and `fetch` do this by themselves. Whatever
   * else the bank answers, such as a document, must be sent in this way.
   */
  static async duringSession<Result>(
    send: (signal: AbortSignal) => Promise<Result>,
    { signal, isHeard = () => true }: { signal?: AbortSignal | null; isHeard?: () => boolean } = {},
  ): Promise<Result> {
    const controller = followSignal(signal);
    Fetcher.underWay.set(controller, isHeard);
    try {
      while (Fetcher.hold) {
        await Fetcher.hold;
      }
      return await send(controller.signal);
    } finally {
      Fetcher.underWay.delete(controller);
    }
  }

  /** Drops what is under way. See `RequestServiceBase.abortAll`. */
  static dropRequests({ isUnheardToo = false } = {}) {
    Fetcher.underWay.forEach((isHeard, controller) => {
      if (isUnheardToo || isHeard()) {
        controller.abort();
      }
    });
  }

  static fetch(request: FetchRequest, options: RequestInit = {}): Promise<Response> {
    return Fetcher.send(request, options, async (sent) => {
      const release = Fetcher.mode === 'sequential' ? await Fetcher.acquireLock() : undefined;
      try {
        const response = await Fetcher.fetchFunction(request, sent);
        Fetcher.setMode('parallel');
        return response;
      } finally {
        release?.();
      }
    });
  }

  /**
   * Sends a request that isn't urgent, such as one for adverts. It waits for the requests ahead of it, but no
   * other request waits for it.
   */
  static fetchWithoutBlocking(request: FetchRequest, options: RequestInit = {}): Promise<Response> {
    return Fetcher.send(request, options, async (sent) => {
      if (Fetcher.mode === 'sequential') {
        await Fetcher.lock;
      }
      return Fetcher.fetchFunction(request, sent);
    });
  }

  /** Sends a request that ends a session. It waits for no other request, because others may wait for it. */
  static fetchAtOnce(request: FetchRequest, options: RequestInit = {}): Promise<Response> {
    return Fetcher.fetchFunction(request, Fetcher.withFixedOptions(options));
  }

  /** Runs `exchange` with all options of a request. A signal in `options` must come from `duringSession`. */
  private static send(
    request: FetchRequest,
    options: RequestInit,
    exchange: (sent: RequestInit) => Promise<Response>,
  ): Promise<Response> {
    const run = (signal: AbortSignal) => {
      const sent = Fetcher.withFixedOptions({ ...options, signal });
      return measure(Fetcher.inspector, request, options, () => exchange(sent));
    };
    return options.signal ? run(options.signal) : Fetcher.duringSession(run);
  }

  private static withFixedOptions(options: RequestInit): RequestInit {
    return {
      ...options,
      credentials: 'include',
      // For browsers. `withHttpClient` does the same on phones.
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

  /** Waits for the requests ahead. Returns the function that lets the next one go. */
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

/** Returns a controller that the caller's signal aborts as well. */
const followSignal = (signal?: AbortSignal | null): AbortController => {
  const controller = new AbortController();
  if (signal?.aborted) {
    controller.abort();
  }
  signal?.addEventListener('abort', () => controller.abort());
  return controller;
};

/** Runs `exchange` and measures it. A failed or slow measurement has no effect on the request. */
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
