/*
 * Renders a titled switch whose state and press handler both come from the caller.
 */
import { SwitchWithTitle } from '@zq/components';

type Props = { title: string; isOn: boolean; onPress: () => void };

export const OperationTag = ({ title, isOn, onPress }: Props) => (
  <SwitchWithTitle title={title} isOn={isOn} kind="semiLink" kindColor="main" onPress={onPress} />
);
