import { EctLogger } from '@zq/authentication';
import { rootStore } from '@/shared/store/access';

type Metric = { name: string; id: string; value: number; delta: number; rating: string };
type PageEvent =
  | { event: 'CustomEndPerfJSEvent'; perfId: string }
  | { event: 'WebVitalsJSEvent'; url: string; metric: Metric };

/** Handles the messages of our own scripts in a page, and ignores all others. */
export const readPageEvent = (text: string): void => {
  try {
    follow(JSON.parse(text) as PageEvent | null);
  } catch {
    // Our scripts only send JSON, so this message comes from the page itself.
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
