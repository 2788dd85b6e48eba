import { perf, type HttpMetric } from '@zq/platform';
import type { PerformanceInspector } from '../transport';

/**
 * Reports each exchange of the transport to the performance service. What an address asks for names customers and
 * their accounts, and stays here.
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
