import { Children, cloneElement, isValidElement, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepIcon } from './StepIcon';

/** Props that the wizard adds to the current step. They override the step's own. */
export type StepProps = {
  activeStep?: number;
  stepCount?: number;
  setActiveStep?: (step: number) => void;
};

export type ProgressStepsProps = {
  /** Steps in their order. An empty view can stand for a step that another screen shows. */
  children: ReactNode;
  /** Index of the first step to show. */
  stepActive?: number;
  isSmallDevice?: boolean;
  paddingHorizontal?: number;
};

/** Wizard that shows one step at a time. It moves on only if a step calls `setActiveStep`. */
export const ProgressSteps = ({
  children,
  stepActive = 0,
  isSmallDevice = false,
  paddingHorizontal = 32,
}: ProgressStepsProps) => {
  const [activeStep, setActiveStep] = useState(stepActive);
  const steps: ReactNode[] = [];
  Children.forEach(children, (step) => steps.push(step));
  const step = steps[activeStep];

  if (!isValidElement<StepProps>(step)) {
    return null;
  }
  return (
    <>
      <View
        accessible
        role="progressbar"
        aria-label={`Étape ${activeStep + 1} sur ${steps.length}`}
        aria-valuemin={0}
        aria-valuemax={steps.length}
        aria-valuenow={activeStep + 1}
        style={[styles.bars, isSmallDevice && styles.smallBars]}
      >
        {steps.map((_, index) => (
          <StepIcon key={index} isCompletedStep={index < activeStep} isActiveStep={index === activeStep} />
        ))}
      </View>
      <View style={[styles.step, { paddingHorizontal }]}>
        {/* Always at the same position, so that steps of the same component share their state. */}
        {cloneElement(step, { activeStep, stepCount: steps.length, setActiveStep })}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  bars: {
    flexDirection: 'row',
    alignSelf: 'center',
    maxWidth: '100%',
    justifyContent: 'space-evenly',
    marginVertical: 32,
  },
  smallBars: { marginTop: 16, marginBottom: 12 },
  step: { flex: 1, justifyContent: 'flex-end', paddingBottom: 8 },
});
