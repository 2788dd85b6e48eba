/*
 * Explains what a deactivation changes, and carries it out when the customer presses the button.
 * The result goes to the owner of the panel through `onDeactivated`, which decides about closing
 * and navigating.
 */
import { useAnalyticsContext } from '@zq/analytics';
import { Button, ButtonLabel, Paragraph, Wrapper } from '@zq/components';
import { OobSDKWrapper, OobSdkReturnCode } from '@zq/oob-sdk';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { answerOf } from '../useSdkAnswer';
import { useVigiloTitle } from '../useVigiloTitle';

/**
 * `isDone` is true only for the return code `OK`. The callback also runs with false, so that the
 * owner can react to a refusal by the SDK.
 */
type DeactivationModalProps = { onDeactivated: (isDone: boolean) => void };

/** Panel that explains the consequences before the customer deactivates their phone. */
export const DeactivationModal = ({ onDeactivated }: DeactivationModalProps) => {
  const { trackScreen, trackClick } = useAnalyticsContext();
  const vigiloTitle = useVigiloTitle();
  const [isLoading, setIsLoading] = useState(false);

  // oxlint-disable-next-line react/exhaustive-deps -- once
  useEffect(() => void trackScreen.oobDeactivationModal(), []);

  const deactivate = async () => {
    trackClick.oobDeactivationModalCTA('desactiver');
    setIsLoading(true);
    // The code is read from the answer, so a deactivation that the SDK declines takes the same
    // path as one that succeeds, and differs only in `isDone`.
    const { sdkReturnCode } = await answerOf(OobSDKWrapper.deactivate(true));
    // In `Settings`, this call closes the panel, before the loading state ends.
    onDeactivated(sdkReturnCode === OobSdkReturnCode.OK);
    setIsLoading(false);
  };

  const label = `Désactiver le ${vigiloTitle}`;
  return (
    <ScrollView bounces={false}>
      <Wrapper kind="regular">
        <Paragraph>
          {`En désactivant ce ${vigiloTitle}, vous ne pourrez plus valider certaines opérations à partir de ce périphérique (Smartphone / Tablette).`}
        </Paragraph>
      </Wrapper>
      <Wrapper kind="large">
        <Paragraph>
          {`Si vous avez un autre périphérique utilisant le ${vigiloTitle}, les validations d’opérations se feront obligatoirement à partir de celui-ci.`}
        </Paragraph>
      </Wrapper>
      <Wrapper centered>
        <Button accessibilityLabel={label} loading={isLoading} onPress={deactivate}>
          <ButtonLabel>{label}</ButtonLabel>
        </Button>
      </Wrapper>
    </ScrollView>
  );
};
