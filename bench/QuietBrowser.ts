import { spawn, type ChildProcess } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Readable, Writable } from 'node:stream';
import { InspectedPage } from './InspectedPage';

const MOST_TRIES = 100;

type Answer = { id?: number; result?: Record<string, unknown>; error?: { message: string } };

/**
 * Browser for measurements. Playwright would listen to the errors and messages of every page, and the first
 * of them would cost more than the whole start.
 */
export class QuietBrowser {
  private readonly waiting = new Map<number, (answer: Answer) => void>();
  private readonly profile = mkdtempSync(join(tmpdir(), 'bench-'));
  private readonly browser: ChildProcess;
  private lastId = 0;
  private unread = '';

  constructor(executable: string) {
    this.browser = spawn(
      executable,
      [
        '--headless',
        '--remote-debugging-pipe',
        '--no-first-run',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        `--user-data-dir=${this.profile}`,
        ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
      ],
      { stdio: ['ignore', 'ignore', 'ignore', 'pipe', 'pipe'] },
    );
    (this.browser.stdio[4] as Readable).on('data', (data: Buffer) => this.read(data.toString()));
  }

  /**
   * Opens a page and runs a script before the page's own ones. Waits until the script has set
   * `globalThis.measured`.
   */
  // oxlint-disable-next-line typescript/no-unnecessary-type-parameters -- the script knows what it gives
  async open<Measured = number>(
    url: string,
    script: string,
    slowdown: number,
  ): Promise<{ measured: Measured; page: InspectedPage; close: () => Promise<unknown> }> {
    const { browserContextId } = await this.send('Target.createBrowserContext');
    const { targetId } = await this.send('Target.createTarget', {
      url: 'about:blank',
      browserContextId,
      width: 412,
      height: 839,
    });
    const { sessionId } = await this.send('Target.attachToTarget', { targetId, flatten: true });
    const page = new InspectedPage((method, parameters) =>
      this.send(method, parameters, sessionId as string),
    );
    await page.send('Page.enable');
    await page.send('Page.addScriptToEvaluateOnNewDocument', { source: script });
    await page.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    await page.send('Page.navigate', { url });
    let measured: Measured | undefined;
    for (let tries = 0; measured === undefined; tries++) {
      if (tries === MOST_TRIES) {
        throw new Error(`Nothing was measured at ${url}`);
      }
      // Frequent questions would disturb the page while it starts.
      await new Promise((resolve) => setTimeout(resolve, 2_000));
      measured = await page.evaluate<Measured | undefined>('globalThis.measured');
    }
    // Moves the mouse out of the page, because a phone has none. It starts in the corner, where the rows of a
    // list would scroll past below it.
    await page.send('Input.dispatchMouseEvent', { type: 'mouseMoved', x: -1, y: -1 });
    return { measured, page, close: () => this.send('Target.disposeBrowserContext', { browserContextId }) };
  }

  async close(): Promise<void> {
    const closed = new Promise((resolve) => this.browser.once('close', resolve));
    await this.send('Browser.close');
    await closed;
    rmSync(this.profile, { recursive: true, force: true });
  }

  private send(method: string, params = {}, sessionId?: string): Promise<Record<string, unknown>> {
    const id = ++this.lastId;
    (this.browser.stdio[3] as Writable).write(`${JSON.stringify({ id, method, params, sessionId })}\0`);
    return new Promise((resolve, reject) => {
      this.waiting.set(id, ({ result, error }) =>
        error ? reject(new Error(`${method}: ${error.message}`)) : resolve(result ?? {}),
      );
    });
  }

  private read(data: string) {
    const messages = (this.unread + data).split('\0');
    this.unread = messages.pop() ?? '';
    for (const message of messages) {
      const answer = JSON.parse(message) as Answer;
      if (answer.id !== undefined) {
        this.waiting.get(answer.id)?.(answer);
        this.waiting.delete(answer.id);
      }
    }
  }
}
