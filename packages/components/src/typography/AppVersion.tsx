/*
 * Shows the version with its build in brackets, such as "v. 1.2 (34)". The wrapper takes a long
 * press but no keyboard focus.
 */
import { Pressable } from 'react-native';
import { Paragraph } from './Paragraph';

export type AppVersionProps = { appVersion: string; appBuildVersion: string; onLongPress?: () => void };

export const AppVersion = ({ appVersion, appBuildVersion, onLongPress }: AppVersionProps) => (
  <Pressable accessible={false} tabIndex={-1} onLongPress={onLongPress}>
    <Paragraph kind="regularSmall">{`v. ${appVersion} (${appBuildVersion})`}</Paragraph>
  </Pressable>
);
