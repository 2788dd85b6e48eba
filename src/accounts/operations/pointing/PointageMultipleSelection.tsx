/*
 * Draws the switch from its props and keeps no state, so the parent must answer `onPress` with a
 * new `isEnabled`. The notice needs both an enabled mode and `showAlertOperationsComptabilisees`,
 * which is false by default.
 */
import { InfoBox, SwitchWithTitle, Wrapper } from '@zq/components';

type Props = { isEnabled: boolean; onPress: () => void; showAlertOperationsComptabilisees?: boolean };

/** Switch for the mode in which customers tick several operations. */
export const PointageMultipleSelection = ({
  isEnabled,
  onPress,
  showAlertOperationsComptabilisees = false,
}: Props) => (
  <Wrapper marginHorizontal kind="regular">
    <SwitchWithTitle
      title="Pointer mes opérations :"
      kind="semiLink"
      kindColor="main"
      isOn={isEnabled}
      onPress={onPress}
    />
    {isEnabled && showAlertOperationsComptabilisees && (
      <InfoBox>Les opérations en cours de comptabilisation ne peuvent pas être pointées.</InfoBox>
    )}
  </Wrapper>
);
