/** Sends a command to the developer tools of a page's browser. */
export type Send = (method: string, parameters?: object) => Promise<unknown>;

type Answer<Value> = {
  result: { value: Value };
  exceptionDetails?: { text: string; exception?: { description?: string } };
};
type Metrics = { metrics: { name: string; value: number }[] };

/** Processor time in milliseconds. Time in which the machine does other work doesn't count. */
export type Work = { all: number; styles: number };

/** Page that runs scripts and reports how much work they cost. */
export class InspectedPage {
  constructor(readonly send: Send) {}

  async evaluate<Value>(expression: string): Promise<Value> {
    const answer = await this.send('Runtime.evaluate', {
      expression,
      awaitPromise: true,
      returnByValue: true,
    });
    const { result, exceptionDetails } = answer as Answer<Value>;
    if (exceptionDetails) {
      throw new Error(exceptionDetails.exception?.description ?? exceptionDetails.text);
    }
    return result.value;
  }

  /** Runs a script, and returns its value and the work of the page's main thread in the meantime. */
  // oxlint-disable-next-line typescript/no-unnecessary-type-parameters -- the script knows what it gives
  async workDuring<Value>(expression: string): Promise<{ value: Value; work: Work }> {
    await this.send('Performance.enable', { timeDomain: 'threadTicks' });
    const before = await this.readWork();
    const value = await this.evaluate<Value>(expression);
    const after = await this.readWork();
    return { value, work: { all: after.all - before.all, styles: after.styles - before.styles } };
  }

  async megabytes(): Promise<number> {
    await this.send('HeapProfiler.collectGarbage');
    const { usedSize } = (await this.send('Runtime.getHeapUsage')) as { usedSize: number };
    return usedSize / 2 ** 20;
  }

  private async readWork(): Promise<Work> {
    const { metrics } = (await this.send('Performance.getMetrics')) as Metrics;
    const read = (wanted: string) => 1000 * metrics.find(({ name }) => name === wanted)!.value;
    return { all: read('TaskDuration'), styles: read('RecalcStyleDuration') };
  }
}
