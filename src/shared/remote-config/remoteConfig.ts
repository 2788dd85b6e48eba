import { remoteConfig as platformRemoteConfig, type RemoteValues } from '@zq/platform';
import { remoteDefaults, type RemoteDefaults } from './remoteDefaults';

type KeysOfKind<Kind> = {
  [Key in keyof RemoteDefaults]: RemoteDefaults[Key] extends Kind ? Key : never;
}[keyof RemoteDefaults];

type TypedRemoteConfig = Omit<RemoteValues, 'getBoolean' | 'getNumber' | 'getString'> & {
  getBoolean: (key: KeysOfKind<boolean>) => boolean;
  getNumber: (key: KeysOfKind<number>) => number;
  getString: (key: KeysOfKind<string | object>) => string;
};

/** The platform's remote configuration, read by the application's own keys. */
export const remoteConfig: TypedRemoteConfig = platformRemoteConfig;

/**
 * A setting that is a record or a list. One that the bank wrote badly has its default, and so has a member of the wrong
 * kind: a label that is no text would take the tab bar down with it. What a record leaves out stays out.
 */
export const getRemoteRecord = <Key extends KeysOfKind<object>>(key: Key): RemoteDefaults[Key] => {
  const usual: object = remoteDefaults[key];
  const written = parse(remoteConfig.getString(key)) ?? usual;
  if (Array.isArray(usual)) {
    return (Array.isArray(written) ? written : usual) as RemoteDefaults[Key];
  }
  const members = new Map<string, unknown>(Object.entries(usual));
  return Object.fromEntries(
    Object.entries(written).map(([name, value]: [string, unknown]) => [
      name,
      members.has(name) ? readMember(value, members.get(name)) : value,
    ]),
  ) as RemoteDefaults[Key];
};

/** A number, "true" or "false" may stand between quotes. */
const readMember = (value: unknown, usual: unknown): unknown =>
  [value, typeof value === 'string' ? parse(value) : undefined].find(
    (read) => typeof read === typeof usual,
  ) ?? usual;

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/** Whether consent is collected, and for how many months it then holds. */
export const getCmpRemoteConfig = () => getRemoteRecord('privacy_center');

/** Patterns of the addresses outside the bank that a link may open, in the phone's browser. */
export const getExternalUrlPatternWhitelistRemoteConfig = (): string[] =>
  // An empty one would let every address pass.
  getRemoteRecord('external_url_pattern_whitelist').filter(
    (pattern: unknown) => typeof pattern === 'string' && pattern.trim() !== '',
  );

export const setupRemoteConfigDefaults = (instance: Pick<RemoteValues, 'setDefaults'>): Promise<void> =>
  instance.setDefaults(
    Object.fromEntries(
      Object.entries(remoteDefaults).map(([key, value]) => [
        key,
        typeof value === 'object' ? JSON.stringify(value) : value,
      ]),
    ),
  );
