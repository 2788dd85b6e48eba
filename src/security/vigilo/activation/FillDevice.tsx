/*
 * Shows a form with the name of the device, sends that name through `pushName`, and moves to the
 * next step once the SDK answers OK. Any other code opens an error message, and closing it
 * abandons the activation through `startOver`. Cancelling is left to the parent through
 * `onCancel`, after the click is tracked.
 */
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
import { OobSdkReturnCode } from '@zq/oob-sdk';
import { useCallback } from 'react';
import { OobScreens } from '@/shared/navigation/packageRoutes';
import { useTask } from '@/shared/presence/useTask';
import { useDeviceNameForm } from '../useDeviceNameForm';
import { useErrorModal } from '../useErrorModal';
import { useTerminalName } from '../useTerminalName';
import { startOver } from './startOver';
import { StepLayout } from './StepLayout';

/**
 * The step props are optional: `ActivationStepsScreen` writes this element with `onCancel` alone,
 * hence the default of 0 and the optional call below.
 */
type FillDeviceProps = StepProps & { onCancel: () => void };

const PAGE = 'saisie-nom-peripherique';

/** Step in which the customer names their phone. */
export const FillDevice = ({ onCancel, activeStep = 0, setActiveStep }: FillDeviceProps) => {
  // Only the current name, which fills the form at first, and the function that sends a new one
  // are needed here.
  const [name, , , pushName] = useTerminalName();
  const { trackScreen, trackClick } = useAnalyticsContext();
  const { isSmallDevice } = useDimensions();
  const showError = useErrorModal();

  // `void` matters, because a focus effect may return nothing but a cleanup function. The view is
  // tracked again each time the screen regains focus.
  useFocusEffect(useCallback(() => void trackScreen.oobActivationStep('1'), [trackScreen]));

  // The result arrives in the callback and not as a return value, so both outcomes are handled
  // there. `isWanted` is asked only before the error is shown; an accepted name moves on without
  // that question.
  const [submitName, isLoading] = useTask(async (isWanted, newName: string) => {
    trackClick.oobActivationCTA('valider', PAGE);
    await pushName(newName, (sdkReturnCode) => {
      if (sdkReturnCode === OobSdkReturnCode.OK) {
        // From the default 0, this selects step 1, which is the typing of the code.
        setActiveStep?.(activeStep + 1);
      } else if (isWanted()) {
        showError({
          errorCode: sdkReturnCode,
          // Nothing is undone while the message is open. The activation is removed only when the
          // customer closes it.
          onUserClose: () => void startOver(OobScreens.ACTIVATION_ERROR_MODAL),
        });
      }
    });
  });
  const { isValid, field, handleSubmit } = useDeviceNameForm(name, (newName) => void submitName(newName));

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
