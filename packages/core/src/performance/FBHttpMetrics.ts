import { perf, type HttpMetric } from '@zq/platform';
import type { PerformanceInspector } from '../transport';

/**
 * Reports the status, size and duration of each request to the performance service. The query of the address
 * is left out, because it names customers and accounts.
 */
export const FBHttpMetrics: PerformanceInspector<HttpMetric> = {
  start: async (url, method) => {
    const metric = perf.newHttpMetric(url.split('?')[0], method);
    await metric.start();
    return metric;
  },
  stop: async (metric, { status, size, contentType }) => {
    metric.setHttpResponseCode(status);
    metric.setResponsePayloadSize(size ? Number.parseInt(size, 10) : 0);
    metric.setResponseContentType(contentType);
    await metric.stop();
  },
};
