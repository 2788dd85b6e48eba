/*
 * Connects guided tours to React. A `Tour` object holds the steps and the registered views, and
 * passes each new state to the provider's `setState`. The context hands the tour's functions to
 * the screens below, while the current step is drawn after the children from the same state.
 * Presses in the bubble go back to the tour, which closes the circle with another state.
 */
import { useMemo, useState, type PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '../buttons/Button';
import { ButtonLabel } from '../buttons/ButtonLabel';
import { useTheme } from '../theme';
import { LazySpotlight, loadSpotlight } from '../tooltip/LazySpotlight';
import { Paragraph } from '../typography/Paragraph';
import { Wrapper } from '../typography/Wrapper';
import { ContextualHelpContext, type ContextualHelp } from './contextualHelpContext';
import { NO_TOUR, Tour, type TourState } from './Tour';

/** Provider of the application's guided tours. Only one runs at a time. */
export const ContextualHelpProvider = ({ children }: PropsWithChildren) => {
  const [state, setState] = useState(NO_TOUR);
  // Created once and kept for the provider's life. A new `Tour` on a later render would lose the
  // registered views and the listeners.
  const [tour] = useState(() => new Tour(setState));
  const { steps, hasOnboardingOnScreen } = state;

  // Leaves out the current step, so moving between steps keeps the same value and doesn't render
  // the context's consumers again.
  const contextualHelp = useMemo(
    (): ContextualHelp => ({
      steps,
      hasOnboardingOnScreen,
      initOnboarding: tour.init,
      // Loading begins with this call and so overlaps the frames that the tour waits before its
      // first step.
      startOnboarding: () => tour.start(loadSpotlight()),
      clearOnboarding: tour.clear,
      copilotEvents: tour.events,
      registerStep: tour.register,
    }),
    [steps, hasOnboardingOnScreen, tour],
  );

  return (
    <ContextualHelpContext value={contextualHelp}>
      {children}
      <CurrentStep tour={tour} state={state} />
    </ContextualHelpContext>
  );
};

type CurrentStepProps = { tour: Tour; state: TourState };

const CurrentStep = ({ tour, state: { steps, current } }: CurrentStepProps) => {
  const { medium } = useTheme().components.iconColor;
  // Looked up on each render, because a view that is mounted again registers anew. The tour then
  // sends a fresh state, which brings this component to the new view.
  const view = current && tour.viewOf(current);
  if (!view) {
    return null;
  }
  const { stopOnOutsideClick, withCloseButton = true, isInfosTooltip, ...look } = view.extraProps;

  // Counts the listed steps, including those skipped for lack of a view. With the second of three
  // skipped, the counter goes from 1/3 to 3/3.
  const position = steps.indexOf(current) + 1;

  // The step's own action runs while the step is still current. A press outside calls `tour.stop`
  // directly, so it ends the tour without this action.
  const close = () => {
    current.additionalCloseAction?.();
    tour.stop();
  };
  const goOn = () => {
    current.additionalMainButtonAction?.();
    tour.next();
  };

  return (
    <LazySpotlight
      target={view.target}
      mask={look}
      title={current.title}
      titleKind={look.titleKind}
      label={current.label}
      labelKind={look.labelKind}
      isWide={isInfosTooltip}
      closeIconColor={medium}
      onClose={withCloseButton ? close : undefined}
      onPressOutside={stopOnOutsideClick ? tour.stop : undefined}
    >
      {!isInfosTooltip && (
        <Wrapper kind="small" style={styles.footer}>
          <Paragraph
            kind="caption"
            kindColor="blue"
            testID="contextual-help-steps"
            accessibilityLabel={`Étape ${position} sur ${steps.length}`}
            style={styles.position}
          >
            {`${position}/${steps.length}`}
          </Paragraph>
          <Button
            size="tiny"
            testID="contextual-help-button"
            accessibilityLabel={current.buttonLabel}
            onPress={goOn}
          >
            <ButtonLabel>{current.buttonLabel}</ButtonLabel>
          </Button>
        </Wrapper>
      )}
    </LazySpotlight>
  );
};

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', justifyContent: 'space-between' },
  position: { alignSelf: 'flex-end', marginBottom: 4 },
});
