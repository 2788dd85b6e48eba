import { Fragment, useLayoutEffect, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { unreachable } from '../accessibility/unreachable';
import { giveFocus } from '../modal/giveFocus';
import { removeSheet, useSheet } from './sheets';

/**
 * Draws the screens, and the open sheet above them. Doesn't import `BottomSheet`, so that its code loads only
 * with the first sheet.
 */
export const SheetHost = ({ children }: PropsWithChildren) => {
  const sheet = useSheet();

  // If the application restarts after a failure, the sheet doesn't come back.
  useLayoutEffect(() => removeSheet, []);

  useLayoutEffect(() => {
    if (sheet && !sheet.isOpen && sheet.opener.current) {
      giveFocus(sheet.opener.current);
    }
  }, [sheet]);

  return (
    <View style={styles.whole}>
      {/* Always a view on phones. Otherwise, React Native would add it with the sheet, and move all screens. */}
      <View collapsable={false} style={styles.whole} {...(sheet?.isOpen && unreachable)}>
        {children}
      </View>
      {sheet && <Fragment key={sheet.key}>{sheet.content}</Fragment>}
    </View>
  );
};

const styles = StyleSheet.create({ whole: { flex: 1 } });
