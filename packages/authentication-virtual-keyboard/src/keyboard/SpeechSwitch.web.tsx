import { SwitchWithTitle } from '@zq/components';
import { loadAudio } from '@zq/platform';
import { useState } from 'react';
import { View } from 'react-native';
import { unseen } from './unseen';

type SpeechSwitchProps = { isOn: boolean; onPress: (isOn: boolean) => void };

/**
 * A browser doesn't tell that a screen reader is active, and to guess it from the keyboard's focus would say the keys
 * aloud to a room that never was to hear them. So the customer asks for it, just before the keys. The figures can't
 * stand in the keys' names instead: whatever reads the page would read the secret code with them.
 */
export const SpeechSwitch = ({ isOn, onPress }: SpeechSwitchProps) => {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View
      onFocus={() => {
        setIsFocused(true);
        // Loaded by the time of the press: a page may make sounds only in direct answer to one.
        void loadAudio();
      }}
      onBlur={() => setIsFocused(false)}
      style={!isFocused && !isOn && unseen}
    >
      <SwitchWithTitle title="Dire les chiffres du clavier" isOn={isOn} onPress={() => onPress(!isOn)} />
    </View>
  );
};
