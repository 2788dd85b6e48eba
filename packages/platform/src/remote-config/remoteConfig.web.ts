import { openKeyValueStore } from '../key-value-store/keyValueStore';
import { RemoteValues } from './RemoteValues';

type ConfigFile = Record<string, unknown>;
type PageWithConfig = { remoteConfigFile?: Promise<Response> };

/** The page asks for the file while the program is still on its way; that answer serves the start. */
const takeResponse = (): Promise<Response> => {
  const page = globalThis as PageWithConfig;
  const early = page.remoteConfigFile;
  page.remoteConfigFile = undefined;
  return early ?? fetch('/remote-config.json', { cache: 'no-store' });
};

/** A file beside the page: a record of key and value. Without one the defaults hold. */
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
