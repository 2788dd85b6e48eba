import { openKeyValueStore } from '../key-value-store/keyValueStore';
import { RemoteValues } from './RemoteValues';

/** A file beside the page: a record of key and value. Without one the defaults hold. */
export const remoteConfig = new RemoteValues(async () => {
  const response = await fetch('/remote-config.json', { cache: 'no-store' });
  const isThere = response.ok && response.headers.get('Content-Type')?.includes('json');
  const values = isThere ? ((await response.json()) as Record<string, unknown>) : {};
  return Object.fromEntries(
    Object.entries(values).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );
}, openKeyValueStore('remote-config'));
