import type { KeyValueStore } from '@zq/platform';
import { Deferred } from '../utils/Deferred';
import type { Kind } from './kinds';
import { Readers } from './Readers';

const VERSION_KEY = '@STORAGE:VERSION';

/** The platform's store, and what migration may have to do to one written by an earlier build. */
type Backend = KeyValueStore & { protect?: () => void };

/**
 * A small versioned store of JSON values; reads and writes are immediate. Whoever reads a value in an observer, or in
 * anything else that MobX follows, hears of its changes at once: so never write while drawing what others read.
 */
export class Storage<Values extends object> {
  static readonly VERSION = 6;

  /** The keys that a snapshot carries. */
  readonly keys: readonly KeyOf<Values>[];
  readonly storage: Backend;
  readonly ready = new Deferred<boolean>();
  /** What a full device had no room for stays until the program ends. */
  private readonly unwritten = new Map<string, string>();
  private readonly readers = new Readers((key) => this.readText(key));

  constructor(
    readonly prefix: string,
    private readonly kinds: Record<KeyOf<Values>, Kind<unknown>>,
    openStore: (id: string) => Backend,
  ) {
    this.keys = Object.keys(kinds) as KeyOf<Values>[];
    this.storage = openStore(`${prefix}-storage`);
  }

  /** True once the store has migrated, false when that failed. */
  isReady = (): Promise<boolean> => this.ready.promise;

  setReady(isReady: boolean): void {
    this.ready.resolve(isReady);
  }

  getStorageKey(key: KeyOf<Values>): string {
    return key;
  }

  getLocalStorageVersion(): number {
    return (this.read(VERSION_KEY) as number | undefined) ?? 0;
  }

  isStorageUpToDate(): boolean {
    return this.getLocalStorageVersion() === Storage.VERSION;
  }

  updateStorageVersion(): void {
    this.storage.set(VERSION_KEY, JSON.stringify(Storage.VERSION));
  }

  /** An absent value leaves the stored one in place; a write that fails counts for this run alone. */
  setItem<Key extends KeyOf<Values>>(key: Key, value: Values[Key] | undefined): void {
    const text = JSON.stringify(value) as string | undefined;
    if (text === undefined) {
      return;
    }
    this.readers.during(() => {
      this.unwritten.set(key, text);
      attempt(() => {
        this.storage.set(key, text);
        this.unwritten.delete(key);
      });
    });
  }

  removeItem(key: KeyOf<Values>): void {
    this.readers.during(() => {
      this.unwritten.delete(key);
      attempt(() => this.storage.remove(key));
    });
  }

  /** A stored false, 0 or null beats the fallback. */
  getItem<Key extends KeyOf<Values>>(key: Key, fallback: Values[Key]): Values[Key];
  getItem<Key extends KeyOf<Values>>(key: Key): Values[Key] | null;
  getItem<Key extends KeyOf<Values>>(key: Key, fallback: Values[Key] | null = null): Values[Key] | null {
    this.readers.note(key);
    const value = this.read(key) as Values[Key] | undefined;
    const isUsable = value !== undefined && (this.kinds[key]?.accepts?.(value) ?? true);
    return isUsable ? value : fallback;
  }

  clearAll(): void {
    this.readers.during(() => {
      this.unwritten.clear();
      attempt(() => this.storage.clear());
    });
  }

  /** A text that brings the declared keys back, here or on another profile. */
  serialize(): string {
    const present = this.keys.map((key) => [key, this.getItem(key)]).filter(([, value]) => value !== null);
    return JSON.stringify(Object.fromEntries(present));
  }

  /** Replaces everything that the store holds by a snapshot. */
  hydrate(snapshot: string): void {
    const values = Object.entries(JSON.parse(snapshot) as Values) as [KeyOf<Values>, Values[KeyOf<Values>]][];
    this.readers.during(() => {
      Storage.prototype.clearAll.call(this);
      values.forEach(([key, value]) => this.setItem(key, value));
    });
  }

  /** Brings the store up to this build's version; a failure shows in `isReady` only. */
  async migrate(): Promise<void> {
    try {
      this.storage.protect?.();
      if (!this.isStorageUpToDate()) {
        this.updateStorageVersion();
      }
      this.setReady(true);
    } catch {
      this.setReady(false);
    }
  }

  /** Nothing when the key is missing, or holds what no store wrote. */
  private read(key: string): unknown {
    const text = this.readText(key);
    return text === undefined ? undefined : attempt(() => JSON.parse(text) as unknown);
  }

  private readText(key: string): string | undefined {
    return this.unwritten.get(key) ?? attempt(() => this.storage.get(key));
  }
}

export type KeyOf<Values> = Extract<keyof Values, string>;

const attempt = <Result>(act: () => Result): Result | undefined => {
  try {
    return act();
  } catch {
    return undefined;
  }
};
