/*
 * Lays out one step of a wizard and decides what its two buttons do. `ProgressSteps` adds the
 * index, the count and the setter, from which the step works out whether it is the first or the
 * last. Going on waits for `onNext` and then asks for the next index, while the last step calls
 * `onSubmit` and leaves the index alone.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';
import { unreachable } from '../accessibility/unreachable';
import { Button } from '../buttons/Button';
import { useIsTextEnlarged } from '../typography/textScale';
import { ImportantParagraph } from '../typography/Title';
import type { StepProps } from './ProgressSteps';

export type ProgressStepProps = StepProps & {
  children?: ReactNode;
  scrollViewProps?: ScrollViewProps;
  /** Runs before the next step opens. If it returns a promise, the wizard waits until it succeeds. */
  onNext?: () => void | Promise<void>;
  nextBtnText?: string;
  nextBtnDisabled?: boolean;
  onPrevious?: () => void;
  previousBtnText?: string;
  previousBtnDisabled?: boolean;
  /** Replaces `onNext` on the last step. */
  onSubmit?: () => void;
  finishBtnText?: string;
};

/** Step of `ProgressSteps`: a scrolling body above the buttons that go back and on. */
export const ProgressStep = ({
  children,
  scrollViewProps,
  activeStep = 0,
  stepCount = 0,
  setActiveStep = stay,
  onNext,
  nextBtnText = 'Next',
  nextBtnDisabled = false,
  onPrevious,
  previousBtnText = 'Previous',
  previousBtnDisabled = false,
  onSubmit,
  finishBtnText = 'Submit',
}: ProgressStepProps) => {
  // Shown as `loading` on the button, so that a second press during a pending `onNext` doesn't run
  // it again.
  const [isMovingOn, setIsMovingOn] = useState(false);
  const isFirst = activeStep === 0;
  // Outside a wizard the count is 0, so this compares 0 with -1 and the step isn't the last.
  const isLast = activeStep === stepCount - 1;
  // True if going back would do nothing. The button is then invisible but keeps its place, so that
  // the other one keeps its size.
  const leadsNowhere = isFirst && !onPrevious;
  // With enlarged text, the buttons may not fit side by side.
  const button = useIsTextEnlarged() ? styles.wrappingButton : styles.button;

  const moveOn = async () => {
    setIsMovingOn(true);
    try {
      // A failure here skips the move, while `finally` still ends the loading state, so the
      // customer can press again.
      await onNext?.();
      setActiveStep(activeStep + 1);
    } finally {
      setIsMovingOn(false);
    }
  };

  // `onPrevious` runs before the move and isn't awaited. On the first step, nothing else happens.
  const moveBack = () => {
    onPrevious?.();
    if (!isFirst) {
      setActiveStep(activeStep - 1);
    }
  };

  return (
    <View style={styles.step}>
      <ScrollView {...scrollViewProps}>{children}</ScrollView>
      <View style={styles.buttons}>
        <View style={[button, leadsNowhere && styles.hidden]} {...(leadsNowhere && unreachable)}>
          <Button
            stretch
            disabled={previousBtnDisabled}
            accessibilityLabel={previousBtnText}
            onPress={moveBack}
          >
            <StepLabel>{isFirst ? '' : previousBtnText}</StepLabel>
          </Button>
        </View>
        <View style={button}>
          <Button
            stretch
            disabled={nextBtnDisabled}
            loading={isMovingOn}
            onPress={isLast ? (onSubmit ?? stay) : moveOn}
          >
            <StepLabel>{isLast ? finishBtnText : nextBtnText}</StepLabel>
          </Button>
        </View>
      </View>
    </View>
  );
};

const StepLabel = ({ children }: { children: string }) => (
  <ImportantParagraph kind="semi" kindColor="reverse" centered>
    {children}
  </ImportantParagraph>
);

/**
 * Used where the setter or `onSubmit` is missing, so that a press leaves the step as it is.
 */
const stay = () => undefined;

const styles = StyleSheet.create({
  step: { flex: 1 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, marginTop: 16 },
  button: { flex: 1 },
  wrappingButton: { flexGrow: 1 },
  hidden: { opacity: 0 },
});
