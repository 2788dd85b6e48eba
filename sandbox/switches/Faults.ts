import { failure } from '../envelope';
import type { FieldChanges } from './changeFields';

export type Fault = {
  /** HTTP status. 0 breaks the connection instead. */
  status?: number;
  /** Body of the answer, for example one that is not JSON. */
  body?: string;
  /** Reason of a refusal, which is then the answer. */
  raison?: string;
  action?: string;
  /** Page on which a security zone holds the customer. */
  blocage?: { isHidden: boolean; url: string };
  /** Number of requests that fail. Without it, all of them fail. */
  times?: number;
};

/** Header that marks an answer as lost. The server must not send it, and breaks the connection instead. */
export const DROPPED = 'X-Sandbox-Dropped';

/**
 * Value of that header if the connection breaks before anything has come back. Phones and browsers then send
 * the request again by themselves.
 */
export const AT_ONCE = 'at-once';

type Loss = Pick<Fault, 'times'> & { isLineBroken?: boolean };

type Slow = { path: string; ready: () => Promise<unknown>; release?: () => void };

/** Faults of the bank at chosen paths: failures, delays, lost answers and changed ones. */
export class Faults {
  private failing: { path: string; fault: Fault; left: number }[] = [];
  private losing: { path: string; left: number; isLineBroken: boolean }[] = [];
  private slow: Slow[] = [];
  private changed: { path: string; fields: FieldChanges; left: number }[] = [];

  fail = (path: string, fault: Fault = {}) => {
    this.failing.unshift({ path, fault, left: fault.times ?? Infinity });
  };

  /**
   * Loses the answer after the bank has acted. With `isLineBroken`, this happens to one request only,
   * unless `times` says otherwise.
   */
  loseAnswer = (path: string, { isLineBroken = false, times = isLineBroken ? 1 : Infinity }: Loss = {}) => {
    this.losing.unshift({ path, left: times, isLineBroken });
  };

  delay = (path: string, ms: number) => {
    this.slow.push({ path, ready: () => new Promise((resolve) => setTimeout(resolve, ms)) });
  };

  hold = (path: string): (() => void) => {
    let release = () => {};
    const released = new Promise<void>((resolve) => {
      release = resolve;
    });
    const held = { path, ready: () => released, release };
    this.slow.push(held);
    return () => this.let(held);
  };

  release = (path: string) => {
    this.slow.filter((known) => known.path === path).forEach((held) => this.let(held));
  };

  changeAnswer = (path: string, fields: FieldChanges, { times = Infinity }: Pick<Fault, 'times'> = {}) => {
    this.changed.push({ path, fields, left: times });
  };

  /** Sends null for a field. In this way, the real bank leaves out fields that always have a value here. */
  leaveOut = (path: string, field: string) => this.changeAnswer(path, { [field]: null });

  clear = () => {
    this.failing = [];
    this.losing = [];
    this.changed = [];
    this.slow.forEach((held) => this.let(held));
  };

  /** Returns the faulty answer for a request, or undefined. */
  take(path: string): Response | undefined {
    const found = takeFirst(this.failing, path);
    return found && toResponse(found.fault);
  }

  /** Returns the answer that replaces a lost one, or undefined if it isn't lost. */
  takeLoss(path: string): Response | undefined {
    const loss = takeFirst(this.losing, path);
    return loss && dropped(loss.isLineBroken ? AT_ONCE : undefined);
  }

  /** Returns the changes for an answer, in the order in which they were requested. */
  takeChanges(path: string): FieldChanges[] {
    const found = this.changed.filter((known) => known.left > 0 && path.endsWith(known.path));
    found.forEach((known) => known.left--);
    return found.map(({ fields }) => fields);
  }

  private let(held: Slow) {
    this.slow = this.slow.filter((known) => known !== held);
    held.release?.();
  }

  async wait(path: string) {
    await Promise.all(this.slow.filter((known) => path.endsWith(known.path)).map(({ ready }) => ready()));
  }
}

const takeFirst = <Known extends { path: string; left: number }>(
  all: Known[],
  path: string,
): Known | undefined => {
  const found = all.find((known) => known.left > 0 && path.endsWith(known.path));
  if (found) {
    found.left--;
  }
  return found;
};

const dropped = (how = 'true') => new Response(null, { headers: { [DROPPED]: how } });

const toResponse = ({ status, body, raison, action = '', blocage }: Fault): Response => {
  if (status === 0) {
    return dropped();
  }
  if (raison !== undefined || action) {
    return new Response(JSON.stringify(failure(raison ?? '', { action, ...(blocage && { blocage }) })), {
      status: status ?? 200,
      headers: { 'Content-Type': 'application/json' },
    });
  }
  return new Response(body ?? 'Service indisponible', { status: status ?? (body === undefined ? 503 : 200) });
};
