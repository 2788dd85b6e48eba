type SpeechSwitchProps = { isOn: boolean; onPress: (isOn: boolean) => void };

/** Empty on a phone, which reports itself whether a screen reader is on. Only a browser needs the switch. */
export const SpeechSwitch = (_props: SpeechSwitchProps) => null;
