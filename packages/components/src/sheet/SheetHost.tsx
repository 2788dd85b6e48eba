import { Fragment, useLayoutEffect, useSyncExternalStore, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { unreachable } from '../accessibility/unreachable';
import { giveFocus } from '../modal/giveFocus';
import { currentSheet, followSheets, removeSheet } from './sheets';

/** Draws the screens, and over them the sheet that was asked for. The code of sheets comes with the first of them. */
export const SheetHost = ({ children }: PropsWithChildren) => {
  const sheet = useSyncExternalStore(followSheets, currentSheet, currentSheet);

  // When the application starts again after a failure, it does so without the sheet.
  useLayoutEffect(() => removeSheet, []);

  useLayoutEffect(() => {
    if (sheet && !sheet.isOpen && sheet.opener.current) {
      giveFocus(sheet.opener.current);
    }
  }, [sheet]);

  return (
    <View style={styles.whole}>
      <View style={styles.whole} {...(sheet?.isOpen && unreachable)}>
        {children}
      </View>
      {sheet && <Fragment key={sheet.key}>{sheet.content}</Fragment>}
    </View>
  );
};

const styles = StyleSheet.create({ whole: { flex: 1 } });
