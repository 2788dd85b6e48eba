/*
 * Frames a step of adding a beneficiary with progress bars, the step's own content, a button to go
 * on and one to give up. `AddBeneficiaryStep` fills the active place in the bars and passes its
 * other props to `StepFrame`, which follows the store. Giving up needs a confirmation, and then
 * clears the store, reports the decision and leaves, in this order.
 */
import { useNavigation } from '@react-navigation/native';
import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  Page,
  ProgressSteps,
  StyledReverseScrollView,
  Wrapper,
  useDimensions,
} from '@zq/components';
import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode, type Ref } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';
import type { StackNavigation } from '@/payments/common/navigation';
import { useStores } from '@/shared/store/access';
import { BeneficiaryWording } from '../beneficiaries/wording';
import { leaveForBeneficiaries } from './leaveSteps';
import { showAbortConfirmation, type AbortEvents } from './showAbortConfirmation';

type Props = AbortEvents & {
  children: ReactNode;
  onSubmit: () => void;
  isLoading: boolean;
  submitButtonLabel?: string;
  scrollRef?: Ref<ScrollView>;
};

/**
 * Places in the progress bars, counted from 0. Their literal types also limit what `place`
 * accepts.
 */
const PLACES = [0, 1, 2] as const;

/**
 * One of the three steps, below the progress bars. The others are empty here, because each has its own
 * screen.
 */
export const AddBeneficiaryStep = ({ place, ...props }: Props & { place: (typeof PLACES)[number] }) => (
  <Page forceInset={BETWEEN_THE_BARS}>
    <ProgressSteps stepActive={place} isSmallDevice={useDimensions().isSmallDevice} paddingHorizontal={0}>
      {PLACES.map((other) =>
        other === place ? <StepFrame key={other} {...props} /> : <Fragment key={other} />,
      )}
    </ProgressSteps>
  </Page>
);

/**
 * An observer, so that the abort button is disabled as soon as `isSaving` turns true and enabled
 * again afterwards.
 */
const StepFrame = observer(
  ({
    children,
    onSubmit,
    isLoading,
    submitButtonLabel = BeneficiaryWording.CONTINUE_BUTTON,
    onClickAborting,
    onShowPopinAbort,
    onConfirmAborting,
    onCancelAborting,
    scrollRef,
  }: Props) => {
    const { addBeneficiaryStore } = useStores();
    const navigation = useNavigation<StackNavigation>();

    // Returns false and changes nothing while the addition is being saved. The disabled button
    // isn't enough, because a confirmation that was opened before the save can still be answered
    // during it.
    const abort = () => {
      if (addBeneficiaryStore.isSaving) {
        return false;
      }
      // Also gives up a signature that is still awaited, so that the addition doesn't go on after
      // the customer has left.
      addBeneficiaryStore.reset();
      onConfirmAborting();
      leaveForBeneficiaries(navigation);
      return true;
    };

    // Reports the press before the customer has decided. The confirmation then calls either
    // `abort` or `onCancelAborting`.
    const askToAbort = () => {
      onClickAborting();
      showAbortConfirmation({ onValidate: abort, onCancel: onCancelAborting, onShowPopin: onShowPopinAbort });
    };

    return (
      <StyledReverseScrollView
        ref={scrollRef}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.content}
      >
        {children}
        <Wrapper kind="regular" centered marginVertical>
          <Button
            accessibilityLabel={submitButtonLabel}
            loading={isLoading}
            loadingSize="large"
            onPress={onSubmit}
          >
            <ButtonLabel>{submitButtonLabel}</ButtonLabel>
          </Button>
        </Wrapper>
        <Wrapper kind="regular" centered>
          <Button
            kind="dark-outline"
            accessibilityLabel={BeneficiaryWording.ABORT_BUTTON}
            disabled={addBeneficiaryStore.isSaving}
            onPress={askToAbort}
          >
            <ButtonLabel>{BeneficiaryWording.ABORT_BUTTON}</ButtonLabel>
          </Button>
        </Wrapper>
      </StyledReverseScrollView>
    );
  },
);

const styles = StyleSheet.create({ content: { paddingHorizontal: 16 } });
