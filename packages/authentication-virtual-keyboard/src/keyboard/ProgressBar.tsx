import { Dot, PressableIcon, RowWrapper } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { Announcement } from './Announcement';

type ProgressBarProps = {
  /** How many positions of the secret code have been typed. */
  progress: number;
  codeSecretMaxLength: number;
  onResetSecretCode: () => void;
};

export const ProgressBar = ({ progress, codeSecretMaxLength, onResetSecretCode }: ProgressBarProps) => {
  const label = `${progress} chiffres sur ${codeSecretMaxLength} entrés`;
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
  // As much room before the dots as the cross takes after them, so that they stand in the middle.
  row: { alignItems: 'center', justifyContent: 'center', paddingLeft: 40 },
  dots: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  erase: { width: 24, height: 24, margin: 8 },
});
