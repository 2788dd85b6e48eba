/*
 * Shows the number of typed digits as a row of dots, followed by a cross that erases them. It
 * keeps no state: the caller passes `progress` and must lower it to 0 when `onResetSecretCode` is
 * called.
 */
import { Dot, PressableIcon, RowWrapper } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { Announcement } from './Announcement';

type ProgressBarProps = {
  /** Number of digits typed so far. */
  progress: number;
  codeSecretMaxLength: number;
  onResetSecretCode: () => void;
};

export const ProgressBar = ({ progress, codeSecretMaxLength, onResetSecretCode }: ProgressBarProps) => {
  // One text names the bar and is announced, so the screen reader says each digit typed or erased.
  // Tests find the bar by these exact words.
  const label = `${progress} chiffres sur ${codeSecretMaxLength} entrés`;
  // Without digits, an empty view of 24 + 2 × 8 = 40 points stands in for the cross, so the dots
  // stay in place when it appears.
  return (
    <RowWrapper kind="small" marginHorizontal={30} style={styles.row}>
      <View
        accessible
        role="progressbar"
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={codeSecretMaxLength}
        aria-valuenow={progress}
        style={styles.dots}
      >
        {Array.from({ length: codeSecretMaxLength }, (_, position) => (
          <Dot key={position} enabled={progress > position} />
        ))}
      </View>
      <Announcement>{label}</Announcement>
      {progress > 0 ? (
        <PressableIcon
          icon="ico_close"
          innerStyle={styles.erase}
          accessibilityLabel="Effacer le code saisi"
          onPress={onResetSecretCode}
        />
      ) : (
        <View style={styles.erase} />
      )}
    </RowWrapper>
  );
};

const styles = StyleSheet.create({
  // The padding is as wide as the cross after the dots, so that the dots are centred.
  row: { alignItems: 'center', justifyContent: 'center', paddingLeft: 40 },
  dots: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  erase: { width: 24, height: 24, margin: 8 },
});
