import { Button, ButtonLabel, Paragraph, Title, Wrapper, useDimensions } from '@zq/components';
import { useState } from 'react';
import { StepPage } from '../components/StepPage';
import { isSpecialAlphanumeric } from '../rules/textFields';
import { ListReasonButton } from './ListReasonButton';
import { TransferText } from './TransferText';

type Props = {
  reason?: string | null;
  paymentReference?: string | null;
  /** Some kinds of transfer carry no reference. */
  hidePaymentReference?: boolean;
  buttonSubmitLabel: string;
  isLoading?: boolean;
  onClickReason?: (label: string) => void;
  onValidate: (reason: string | undefined, reference: string | undefined) => void;
};

/** The form that asks why. */
export const ReasonSuccess = ({
  reason: givenReason,
  paymentReference,
  hidePaymentReference = false,
  buttonSubmitLabel,
  isLoading = false,
  onClickReason,
  onValidate,
}: Props) => {
  const [reason, setReason] = useState(givenReason ?? undefined);
  const [typedReference, setReference] = useState(paymentReference ?? undefined);
  // One that was given before the transfer changed its kind does not go along unseen.
  const reference = hidePaymentReference ? '' : typedReference;
  const { isSmallDevice } = useDimensions();

  const chooseReason = (label: string) => {
    onClickReason?.(label);
    setReason(label);
  };

  return (
    <StepPage
      title={
        <>
          <Title>Pourquoi ?</Title>
          <Paragraph kind="caption">(facultatif)</Paragraph>
        </>
      }
      button={
        <Button
          size={isSmallDevice ? 'small' : 'regular'}
          accessibilityLabel={buttonSubmitLabel}
          loading={isLoading}
          disabled={!isSpecialAlphanumeric(reason) || !isSpecialAlphanumeric(reference)}
          onPress={() => onValidate(reason, reference)}
        >
          <ButtonLabel>{buttonSubmitLabel}</ButtonLabel>
        </Button>
      }
    >
      <Wrapper marginHorizontal>
        <TransferText field="reason" text={reason} onChangeText={setReason}>
          <ListReasonButton reason={reason} onPress={chooseReason} />
        </TransferText>
        {!hidePaymentReference && (
          <TransferText field="reference" text={typedReference} onChangeText={setReference} />
        )}
      </Wrapper>
    </StepPage>
  );
};
