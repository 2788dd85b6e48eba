import { perf, type Trace } from '@zq/platform';
import { action, makeObservable, observableShallow } from 'mobx';

/**
 * Traces that measure how long a flow takes. A screen starts each by its name and stops it at the end of the
 * flow. A trace that is deleted instead is never reported.
 */
export class PerformanceStore {
  traces: Record<string, Trace> = {};

  constructor() {
    makeObservable(this, {
      traces: observableShallow,
      start: action,
      putStep: action,
      stop: action,
      deleteTrace: action,
      reset: action,
    });
  }

  start = ({ id }: { id: string }): Promise<void> => {
    const trace = perf.newTrace(id);
    this.traces[id] = trace;
    return trace.start();
  };

  putStep = ({ id, attr, value }: { id: string; attr: string; value: string }): void => {
    this.traces[id]?.putAttribute(attr, value);
  };

  stop = ({ id }: { id: string }): Promise<void> | undefined => {
    const trace = this.traces[id];
    return trace?.stop().then(() => {
      // A newer trace of the same name may have started meanwhile.
      if (this.traces[id] === trace) {
        this.deleteTrace({ id });
      }
    });
  };

  deleteTrace = ({ id }: { id: string }): void => {
    delete this.traces[id];
  };

  reset = (): void => {
    this.traces = {};
  };
}
