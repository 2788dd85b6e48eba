import { Button, ButtonLabel, Paragraph, Title, Wrapper, useDimensions } from '@zq/components';
import { useState } from 'react';
import { StepPage } from '../components/StepPage';
import { isSpecialAlphanumeric } from '../rules/textFields';
import { ListReasonButton } from './ListReasonButton';
import { TransferText } from './TransferText';

type Props = {
  reason?: string | null;
  paymentReference?: string | null;
  /** True for transfers that can't have a reference. */
  hidePaymentReference?: boolean;
  buttonSubmitLabel: string;
  isLoading?: boolean;
  onClickReason?: (label: string) => void;
  onValidate: (reason: string | undefined, reference: string | undefined) => void;
};

/** Form for the reason and the reference of a transfer. */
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
  // Drops a hidden reference. The customer can have typed it before choosing accounts that allow none.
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
