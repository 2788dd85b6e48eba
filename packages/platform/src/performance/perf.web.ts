import { received } from '../received';
import type { PerformanceService } from './types';

let isCollecting = false;

const stopwatch = () => {
  let startedAt = 0;
  return {
    start: async () => {
      startedAt = performance.now();
    },
    elapsed: () => performance.now() - startedAt,
  };
};

export const perf: PerformanceService = {
  newTrace: (id) => {
    const { start, elapsed } = stopwatch();
    const attributes: Record<string, string> = {};
    return {
      start,
      putAttribute: (name, value) => {
        attributes[name] = value;
      },
      stop: async () => {
        if (isCollecting) {
          received.traces.push({ id, attributes, duration: elapsed() });
        }
      },
    };
  },
  newHttpMetric: (url, method) => {
    const { start, elapsed } = stopwatch();
    let status: number | null = null;
    return {
      start,
      setHttpResponseCode: (code) => {
        status = code;
      },
      setResponsePayloadSize: () => {},
      setResponseContentType: () => {},
      stop: async () => {
        if (isCollecting) {
          received.requests.push({ url, method, status, duration: elapsed() });
        }
      },
    };
  },
  setPerformanceCollectionEnabled: async (isEnabled) => {
    isCollecting = isEnabled;
  },
};
