import { openKeyValueStore } from '../key-value-store/keyValueStore';
import { RemoteValues } from './RemoteValues';

type ConfigFile = Record<string, unknown>;
type PageWithConfig = { remoteConfigFile?: Promise<Response> };

/**
 * Returns the file that the page has requested while the program was still loading. Later calls request it
 * again.
 */
const takeResponse = (): Promise<Response> => {
  const page = globalThis as PageWithConfig;
  const early = page.remoteConfigFile;
  page.remoteConfigFile = undefined;
  return early ?? fetch('/remote-config.json', { cache: 'no-store' });
};

/** Remote configuration for browsers: a JSON file beside the page. Without it, the defaults count. */
export const remoteConfig = new RemoteValues(async () => {
  const response = await takeResponse();
  const isThere = response.ok && response.headers.get('Content-Type')?.includes('json');
  const values = isThere ? ((await response.json()) as ConfigFile) : {};
  return Object.fromEntries(
    Object.entries(values).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );
}, openKeyValueStore('remote-config'));
