import { SwitchWithTitle } from '@zq/components';
import { loadAudio } from '@zq/platform';
import { useState } from 'react';
import { View } from 'react-native';
import { unseen } from './unseen';

type SpeechSwitchProps = { isOn: boolean; onPress: (isOn: boolean) => void };

/**
 * Switch that makes the keys say their digits. It is visible while it has the focus or is on.
 *
 * A browser doesn't report whether a screen reader is on. If the application guessed it, it could say the
 * secret code aloud beside other people, so the customer decides. The digits can't be in the names of the
 * keys, because any program that reads the page would then learn the secret code.
 */
export const SpeechSwitch = ({ isOn, onPress }: SpeechSwitchProps) => {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View
      onFocus={() => {
        setIsFocused(true);
        // Loads the code for sounds before the press. A browser only allows sounds that start
        // directly with a press. If this fails, the press loads it again.
        loadAudio().catch(() => {});
      }}
      onBlur={() => setIsFocused(false)}
      style={!isFocused && !isOn && unseen}
    >
      <SwitchWithTitle title="Dire les chiffres du clavier" isOn={isOn} onPress={() => onPress(!isOn)} />
    </View>
  );
};
