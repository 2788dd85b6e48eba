import { Button, ButtonLabel, Paragraph, Title, Wrapper, useDimensions, useForm } from '@zq/components';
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
  // Drops a hidden reference. The customer can have typed it before choosing accounts that allow none.
  const allowed = (reference?: string) => (hidePaymentReference ? '' : reference);
  const initialValues = { reason: givenReason ?? undefined, reference: paymentReference ?? undefined };
  const isAccepted = ({ reason, reference }: typeof initialValues) =>
    isSpecialAlphanumeric(reason) && isSpecialAlphanumeric(allowed(reference));
  const { values, handleChange, handleSubmit } = useForm({
    initialValues,
    initialStatus: {},
    onSubmit: (latest) => {
      // On a busy phone, the last letter can be newer than the button that the customer saw.
      if (isAccepted(latest)) {
        onValidate(latest.reason, allowed(latest.reference));
      }
    },
  });
  const { isSmallDevice } = useDimensions();

  const chooseReason = (label: string) => {
    onClickReason?.(label);
    handleChange('reason')(label);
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
          disabled={!isAccepted(values)}
          onPress={handleSubmit}
        >
          <ButtonLabel>{buttonSubmitLabel}</ButtonLabel>
        </Button>
      }
    >
      <Wrapper marginHorizontal>
        <TransferText field="reason" text={values.reason} onChangeText={handleChange('reason')}>
          <ListReasonButton reason={values.reason} onPress={chooseReason} />
        </TransferText>
        {!hidePaymentReference && (
          <TransferText field="reference" text={values.reference} onChangeText={handleChange('reference')} />
        )}
      </Wrapper>
    </StepPage>
  );
};
