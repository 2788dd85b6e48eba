import { EctLogger } from '@zq/authentication';
import { rootStore } from '@/shared/store/access';

type Metric = { name: string; id: string; value: number; delta: number; rating: string };
type PageEvent =
  | { event: 'CustomEndPerfJSEvent'; perfId: string }
  | { event: 'WebVitalsJSEvent'; url: string; metric: Metric };

/** What our own scripts say from within a page. All other messages are somebody else's, whatever they look like. */
export const readPageEvent = (text: string): void => {
  try {
    follow(JSON.parse(text) as PageEvent | null);
  } catch {
    // Not ours.
  }
};

const follow = (message: PageEvent | null) => {
  if (message?.event === 'CustomEndPerfJSEvent') {
    const { performanceStore } = rootStore();
    performanceStore.putStep({ id: message.perfId, attr: 'step_3', value: 'end webview performance' });
    void performanceStore.stop({ id: message.perfId });
  } else if (message?.event === 'WebVitalsJSEvent') {
    const { url, metric } = message;
    void EctLogger.info('WebVitals', {
      metric_url: url,
      metric_name: metric.name,
      metric_id: metric.id,
      metric_value_do: metric.value,
      metric_delta_do: metric.delta,
      metric_rating: metric.rating,
    });
  }
};
