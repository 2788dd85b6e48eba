import { useFocusEffect } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import {
  Button,
  ButtonLabel,
  FormInput,
  InfoBox,
  KeyboardDismiss,
  Paragraph,
  Wrapper,
  useDimensions,
  type StepProps,
} from '@zq/components';
import { useIsMountedRef } from '@zq/core';
import { OobSdkReturnCode } from '@zq/oob-sdk';
import { useCallback, useState } from 'react';
import { useDeviceNameForm } from '../useDeviceNameForm';
import { useErrorModal } from '../useErrorModal';
import { useTerminalName } from '../useTerminalName';
import { abandonActivation } from './abandonActivation';
import { StepLayout } from './StepLayout';

type FillDeviceProps = StepProps & { onCancel: () => void; onLeave: () => void };

const PAGE = 'saisie-nom-peripherique';

/** The customer names their phone. */
export const FillDevice = ({ onCancel, onLeave, activeStep = 0, setActiveStep }: FillDeviceProps) => {
  const [name, , , pushName] = useTerminalName();
  const { trackScreen, trackClick } = useAnalyticsContext();
  const { isSmallDevice } = useDimensions();
  const showError = useErrorModal();
  const [isLoading, setIsLoading] = useState(false);
  const isMounted = useIsMountedRef();

  useFocusEffect(useCallback(() => void trackScreen.oobActivationStep('1'), [trackScreen]));

  const giveUp = async () => {
    await abandonActivation();
    onLeave();
  };

  const { isValid, field, handleSubmit } = useDeviceNameForm(name, (newName) => {
    trackClick.oobActivationCTA('valider', PAGE);
    setIsLoading(true);
    void pushName(newName, (sdkReturnCode) => {
      setIsLoading(false);
      if (sdkReturnCode === OobSdkReturnCode.OK) {
        setActiveStep?.(activeStep + 1);
      } else if (isMounted.current) {
        showError({ errorCode: sdkReturnCode, onUserClose: () => void giveUp() });
      }
    });
  });

  return (
    <KeyboardDismiss>
      <StepLayout
        onCancel={() => {
          trackClick.oobActivationCTA('annuler', PAGE);
          onCancel();
        }}
        button={
          <Button accessibilityLabel="Valider" disabled={!isValid} loading={isLoading} onPress={handleSubmit}>
            <ButtonLabel>Valider</ButtonLabel>
          </Button>
        }
      >
        <Wrapper kind={isSmallDevice ? 'regular' : 'large'}>
          <Paragraph>
            Pour commencer, quel nom souhaitez-vous donner à ce périphérique (Smartphone / Tablette) ?
          </Paragraph>
        </Wrapper>
        <Wrapper kind={isSmallDevice ? 'regular' : 'large'}>
          <FormInput {...field} label="Nom du périphérique" labelKind="caption" />
        </Wrapper>
        <InfoBox isSmallDevice={isSmallDevice}>
          Ce nom vous sera rappelé lors de la validation d’opérations
        </InfoBox>
      </StepLayout>
    </KeyboardDismiss>
  );
};
