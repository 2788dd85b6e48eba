import { inTime } from '../inTime';
import type { KeyValueStore } from '../key-value-store/types';

export type RemoteValue = string | number | boolean;
type Texts = Record<string, string>;

/** Returns all values of the service as text. Rejects if the service can't be reached. */
export type FetchRemoteValues = () => Promise<Texts>;

const ACTIVE_VALUES = 'activeValues';

/**
 * Settings that the bank changes remotely. Fetched values count only after `activate`, and then also after
 * the next start. A key without a readable value has its default.
 */
export class RemoteValues {
  private defaults: Texts = {};
  private active: Texts | undefined;
  private fetched: Texts | undefined;
  private fetchedAt = Number.NEGATIVE_INFINITY;
  private settings = { fetchTimeMillis: 60_000, minimumFetchIntervalMillis: 43_200_000 };

  constructor(
    private readonly fetchValues: FetchRemoteValues,
    private readonly store: KeyValueStore,
  ) {}

  async setDefaults(defaults: Record<string, RemoteValue>): Promise<void> {
    this.defaults = Object.fromEntries(Object.entries(defaults).map(([key, value]) => [key, String(value)]));
  }

  async setConfigSettings(settings: Partial<RemoteValues['settings']>): Promise<void> {
    this.settings = { ...this.settings, ...settings };
  }

  /**
   * Fetches the values, unless the last answer is more recent than the expiry. An answer after the time limit
   * is still kept.
   */
  async fetch(expiryInSeconds = this.settings.minimumFetchIntervalMillis / 1000): Promise<void> {
    if (Date.now() - this.fetchedAt < expiryInSeconds * 1000) {
      return;
    }
    const answer = this.fetchValues().then((values) => {
      this.fetched = values;
      this.fetchedAt = Date.now();
    });
    await inTime(answer, this.settings.fetchTimeMillis, 'Remote configuration');
  }

  /** Puts the fetched values into force. Returns true if there were any. */
  async activate(): Promise<boolean> {
    if (!this.fetched) {
      return false;
    }
    this.active = this.fetched;
    this.fetched = undefined;
    this.store.set(ACTIVE_VALUES, JSON.stringify(this.active));
    return true;
  }

  getBoolean = (key: string): boolean => this.read(key, toBoolean) ?? false;
  getNumber = (key: string): number => this.read(key, toNumber) ?? 0;
  getString = (key: string): string => this.read(key, (text) => text) ?? '';
  getAll = (): Texts => ({ ...this.defaults, ...this.activeValues() });

  private read<Value>(key: string, parse: (text: string) => Value | undefined): Value | undefined {
    const texts = [this.activeValues()[key], this.defaults[key]];
    return texts
      .map((text) => (text === undefined ? undefined : parse(text)))
      .find((value) => value !== undefined);
  }

  private activeValues(): Texts {
    return (this.active ??= this.readStoredValues());
  }

  private readStoredValues(): Texts {
    try {
      return JSON.parse(this.store.get(ACTIVE_VALUES) ?? '{}') as Texts;
    } catch {
      return {};
    }
  }
}

const toBoolean = (text: string): boolean | undefined => {
  if (/^(1|true|t|yes|y|on)$/i.test(text)) {
    return true;
  }
  return /^(0|false|f|no|n|off|)$/i.test(text) ? false : undefined;
};

const toNumber = (text: string): number | undefined => {
  const value = text.trim() === '' ? Number.NaN : Number(text);
  return Number.isNaN(value) ? undefined : value;
};
