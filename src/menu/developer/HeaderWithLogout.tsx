/*
 * Draws a row of icon buttons from a table of actions, plus a dialog for the expiry date of the
 * biometrics. Three buttons act at once, while the biometric one opens the dialog, whose submitted
 * day goes to expireBiometrics and from there into the user's storage.
 */
import { useLogoutService } from '@zq/authentication';
import { PopinTestTokenDateValidation, PressableIcon, type IconName } from '@zq/components';
import { parseDateFrToUtc, storage } from '@zq/core';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { rootStore } from '@/shared/store/access';
import { useClearDeviceData } from './useClearDeviceData';

/**
 * Developers' buttons that sign out, clear data or expire the biometrics, to see how the open screens react.
 */
export const HeaderWithLogout = () => {
  const logout = useLogoutService();
  const clearDeviceData = useClearDeviceData();
  const [isExpiryShown, setIsExpiryShown] = useState(false);

  // The name is both the React key and the accessibility label, so it has to be unique. `resetAll`
  // resets the stores and nothing else, whereas `clearDeviceData` also signs out and empties the
  // storage. The sign-out isn't awaited, so the buttons stay usable while it runs.
  const actions: readonly [icon: IconName, name: string, onPress: () => void][] = [
    ['ico_virPer', 'resetAll', () => rootStore().resetAll()],
    ['ico_conseiller', 'clearDeviceData', clearDeviceData],
    ['ico_biometric', 'tokenBioMetaData', () => setIsExpiryShown(true)],
    ['ico_deconnexion', 'logout', () => void logout()],
  ];

  return (
    <View style={styles.row}>
      {actions.map(([icon, name, onPress]) => (
        <PressableIcon
          key={name}
          icon={icon}
          kind="light"
          accessibilityLabel={name}
          hitSlop={4}
          innerIconStyle={styles.icon}
          onPress={onPress}
        />
      ))}
      <PopinTestTokenDateValidation
        visible={isExpiryShown}
        onRequestClose={() => setIsExpiryShown(false)}
        onSubmitTokenDateValidation={expireBiometrics}
      />
    </View>
  );
};

/** Stores `day` as the last day on which the token for biometric sign-in is valid. */
const expireBiometrics = (day: string) =>
  storage.User.setItem('tokenBioMetaData', JSON.stringify({ exp_date: parseDateFrToUtc(day).getTime() }));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 8, paddingRight: 8 },
  icon: { width: 24, height: 24 },
});
