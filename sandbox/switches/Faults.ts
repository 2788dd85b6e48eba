import { failure } from '../envelope';
import type { FieldChanges } from './changeFields';

export type Fault = {
  /** HTTP status; 0 drops the connection. */
  status?: number;
  /** Sent as it stands, for example a body that is not JSON. */
  body?: string;
  /** Sends a failure envelope with this reason. */
  raison?: string;
  action?: string;
  /** For a block by a security zone. */
  blocage?: { isHidden: boolean; url: string };
  /** How many requests fail; all of them when absent. */
  times?: number;
};

/** Marks an answer that must not arrive: whoever carries it breaks the connection instead. */
export const DROPPED = 'X-Sandbox-Dropped';

/** The line breaks before anything has come back: phones and browsers then send the request again by themselves. */
export const AT_ONCE = 'at-once';

type Loss = Pick<Fault, 'times'> & { isLineBroken?: boolean };

type Slow = { path: string; ready: () => Promise<unknown>; release?: () => void };

/** Makes the bank slow or faulty at chosen paths. */
export class Faults {
  private failing: { path: string; fault: Fault; left: number }[] = [];
  private losing: { path: string; left: number; isLineBroken: boolean }[] = [];
  private slow: Slow[] = [];
  private changed: { path: string; fields: FieldChanges; left: number }[] = [];

  fail = (path: string, fault: Fault = {}) => {
    this.failing.unshift({ path, fault, left: fault.times ?? Infinity });
  };

  /** The bank acts, but its answer gets lost. A broken line is repaired for the next request, unless told otherwise. */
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

  /** Real banks write null where this one has a value. */
  leaveOut = (path: string, field: string) => this.changeAnswer(path, { [field]: null });

  clear = () => {
    this.failing = [];
    this.losing = [];
    this.changed = [];
    this.slow.forEach((held) => this.let(held));
  };

  /** The faulty answer that a request gets, if any. */
  take(path: string): Response | undefined {
    const found = takeFirst(this.failing, path);
    return found && toResponse(found.fault);
  }

  /** What takes the place of an answer that gets lost. */
  takeLoss(path: string): Response | undefined {
    const loss = takeFirst(this.losing, path);
    return loss && dropped(loss.isLineBroken ? AT_ONCE : undefined);
  }

  /** What the answer says instead of the truth, in the order in which it was asked for. */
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
