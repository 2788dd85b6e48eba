import type { KeyValueStore, ProtectedKeyValueStore } from '@zq/platform';
import { Deferred } from '../utils/Deferred';
import { parseJson } from '../utils/texts';
import type { Kind } from './kinds';
import { Readers } from './Readers';

const VERSION_KEY = '@STORAGE:VERSION';

/** Key-value store of the platform. Only a protected one has all functions. */
type Backend = KeyValueStore & Partial<ProtectedKeyValueStore>;

/**
 * Versioned store of JSON values. Reads and writes take effect at once. An observer that has read a value
 * runs again when it changes, so never write during a render.
 */
export class Storage<Values extends object> {
  static readonly VERSION = 6;

  /** Keys that `serialize` writes. */
  readonly keys: readonly KeyOf<Values>[];
  readonly storage: Backend;
  readonly ready = new Deferred<boolean>();
  /** Values for which a full device had no room. They last until the program ends. */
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

  /** Resolves to true once the store has migrated, and to false if that failed. */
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

  /**
   * Stores a value. Undefined changes nothing. If the device can't store the value, it
   * lasts until the program ends.
   */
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

  /** Returns the stored value, even if it is false, 0 or null. Without a usable one, returns the fallback. */
  getItem<Key extends KeyOf<Values>>(key: Key, fallback: Values[Key]): Values[Key];
  getItem<Key extends KeyOf<Values>>(key: Key): Values[Key] | null;
  getItem<Key extends KeyOf<Values>>(key: Key, fallback: Values[Key] | null = null): Values[Key] | null {
    this.readers.note(key);
    const value = this.read(key) as Values[Key] | undefined;
    const isUsable = value !== undefined && (this.kinds[key]?.accepts?.(value) ?? true);
    return isUsable ? value : fallback;
  }

  clearAll(): void {
    this.removeValues();
  }

  /** Removes the stored values, but not what a subclass clears with them. */
  private removeValues(): void {
    this.readers.during(() => {
      this.unwritten.clear();
      attempt(() => this.storage.clear());
    });
  }

  /**
   * Returns the values of all declared keys as a text, which `hydrate` can read later or on another profile.
   */
  serialize(): string {
    const present = this.keys.map((key) => [key, this.getItem(key)]).filter(([, value]) => value !== null);
    return JSON.stringify(Object.fromEntries(present));
  }

  /** Replaces everything in the store with the values that `serialize` has written. */
  hydrate(snapshot: string): void {
    const values = Object.entries(JSON.parse(snapshot) as Values) as [KeyOf<Values>, Values[KeyOf<Values>]][];
    this.readers.during(() => {
      this.removeValues();
      values.forEach(([key, value]) => this.setItem(key, value));
    });
  }

  /**
   * Brings the store up to this version. If `mayEncrypt` is true, encrypts what an earlier version has stored
   * without encryption. If anything fails, only `isReady` reports it.
   */
  async migrate(mayEncrypt = false): Promise<void> {
    try {
      if (mayEncrypt) {
        await this.storage.protect?.();
      }
      if (!this.isStorageUpToDate()) {
        this.updateStorageVersion();
      }
      this.setReady(true);
    } catch {
      this.setReady(false);
    }
  }

  /** Returns undefined if the key is missing or its text isn't valid JSON. */
  private read(key: string): unknown {
    const text = this.readText(key);
    return text === undefined ? undefined : parseJson(text);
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
