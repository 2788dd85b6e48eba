/*
 * Shows a title on a header band with a size of 128. The device's status bar is left alone by
 * default. With `isStatusBarActive`, a `SharedStatusBar` of the connected kind is mounted too, and
 * it takes over from one that was mounted earlier.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../theme';
import { TitleWithLine } from '../typography/TitleWithLine';
import { HeaderBackground } from './HeaderBackground';
import { SharedStatusBar } from './SharedStatusBar';

export type HeaderTitleProps = { title: string; isStatusBarActive?: boolean };

export const HeaderTitle = memo(({ title, isStatusBarActive = false }: HeaderTitleProps) => (
  <>
    {isStatusBarActive && <SharedStatusBar kind="connected" />}
    <HeaderBackground size={128}>
      <View style={[styles.title, useTheme().components.headerCommon.regular]}>
        <TitleWithLine kind="primary" kindColor="reverse" centered>
          {title}
        </TitleWithLine>
      </View>
    </HeaderBackground>
  </>
));

const styles = StyleSheet.create({ title: { flex: 1, justifyContent: 'center' } });
