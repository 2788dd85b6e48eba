type SpeechSwitchProps = { isOn: boolean; onPress: (isOn: boolean) => void };

/** A phone tells that a screen reader is active: nobody has to ask for the spoken keys. */
export const SpeechSwitch = (_props: SpeechSwitchProps) => null;
