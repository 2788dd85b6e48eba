import { parseJson } from '@zq/core';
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

/** Remote configuration, with the keys and types of this application. */
export const remoteConfig: TypedRemoteConfig = platformRemoteConfig;

/**
 * Returns a setting that is a record or a list, or its default if the setting can't be read. A single member
 * of the wrong type gets its default, too. A label that isn't a text would otherwise break the tab bar.
 * Missing members stay missing.
 */
export const getRemoteRecord = <Key extends KeysOfKind<object>>(key: Key): RemoteDefaults[Key] => {
  const usual: object = remoteDefaults[key];
  const written = parseJson(remoteConfig.getString(key)) ?? usual;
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

/** Returns the value, or the default if its type is wrong. Numbers and booleans can be in quotes. */
const readMember = (value: unknown, usual: unknown): unknown =>
  [value, typeof value === 'string' ? parseJson(value) : undefined].find(
    (read) => typeof read === typeof usual,
  ) ?? usual;

/** Returns whether customers are asked for consent, and for how many months it stays valid. */
export const getCmpRemoteConfig = () => getRemoteRecord('privacy_center');

/** Returns the patterns of the addresses outside the bank that a link may open in the phone's browser. */
export const getExternalUrlPatternWhitelistRemoteConfig = (): string[] =>
  // An empty pattern would allow every address.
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
