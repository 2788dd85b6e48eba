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

/** A setting that is a record or a list. One that the bank wrote badly has its default. */
export const getRemoteRecord = <Key extends KeysOfKind<object>>(key: Key): RemoteDefaults[Key] => {
  try {
    return (JSON.parse(remoteConfig.getString(key)) as RemoteDefaults[Key] | null) ?? remoteDefaults[key];
  } catch {
    return remoteDefaults[key];
  }
};

/** Whether consent is collected, and for how many months it then holds. */
export const getCmpRemoteConfig = () => getRemoteRecord('privacy_center');

/** Patterns of the addresses outside the bank that a link may open, in the phone's browser. */
export const getExternalUrlPatternWhitelistRemoteConfig = (): string[] => {
  const patterns: unknown = getRemoteRecord('external_url_pattern_whitelist');
  return Array.isArray(patterns) ? patterns : [];
};

export const setupRemoteConfigDefaults = (instance: Pick<RemoteValues, 'setDefaults'>): Promise<void> =>
  instance.setDefaults(
    Object.fromEntries(
      Object.entries(remoteDefaults).map(([key, value]) => [
        key,
        typeof value === 'object' ? JSON.stringify(value) : value,
      ]),
    ),
  );
