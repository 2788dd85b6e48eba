/*
 * Lays out its children in a row at the right end of a header band with a size of 128. It mounts a
 * status bar of the connected kind only if `isStatusBarActive` is set.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { HeaderBackground } from './HeaderBackground';
import { SharedStatusBar } from './SharedStatusBar';

export type HomeHeaderProps = { children?: ReactNode; isStatusBarActive?: boolean };

export const HomeHeader = memo(({ children, isStatusBarActive = false }: HomeHeaderProps) => (
  <>
    {isStatusBarActive && <SharedStatusBar kind="connected" />}
    <HeaderBackground size={128} style={styles.row}>
      {children}
    </HeaderBackground>
  </>
));

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'flex-end' } });
