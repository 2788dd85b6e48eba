/*
 * Tries the guided tour with five steps and a target for each. The name links the two: `steps`
 * holds the texts of "step0" to "step4", and a ContextualHelpStep with the same name wraps the
 * element. The target of step0 is in the separate header component, the others are on the page.
 * Steps are registered when the screen gets the focus, and the Start button then begins the tour.
 */
import { useFocusEffect } from '@react-navigation/native';
import {
  Button,
  ButtonLabel,
  ContextualHelpStep,
  HeaderBackground,
  Icon,
  Page,
  Paragraph,
  RowWrapper,
  SharedStatusBar,
  Tile,
  Wrapper,
  useContextualHelpContext,
  type ContextualHelpStepMeta,
} from '@zq/components';
import { useCallback, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Developers' screen that tries a guided tour, from the header to the last button. */
export const ContextualHelpTester = () => {
  const { initOnboarding, startOnboarding, clearOnboarding } = useContextualHelpContext();
  // The effect runs again whenever its callback changes. Without useCallback, each render would
  // clear the tour and register it anew, even while it is running.
  useFocusEffect(
    useCallback(() => {
      initOnboarding(steps);
      // Handed back as the cleanup, which runs when the screen loses the focus or unmounts, so the
      // steps don't stay registered for other screens.
      return clearOnboarding;
    }, [initOnboarding, clearOnboarding]),
  );

  return (
    <Page>
      <SharedStatusBar />
      <Wrapper marginHorizontal marginVertical style={styles.content}>
        <View>
          <Line step="step1">Premiere ligne</Line>
          <Line step="step2">Deuxième ligne</Line>
        </View>
        <RowWrapper style={styles.buttons}>
          <ContextualHelpStep name="step3">
            <SmallButton onPress={startOnboarding}>Start</SmallButton>
          </ContextualHelpStep>
          <ContextualHelpStep name="step4">
            <SmallButton onPress={() => initOnboarding(steps)}>Reset</SmallButton>
          </ContextualHelpStep>
        </RowWrapper>
      </Wrapper>
    </Page>
  );
};

export const ContextualHelpTesterHeader = () => {
  const { top } = useSafeAreaInsets();
  // The inset is added to the height, so 48 points remain below the status bar: with an inset of
  // 47 the header is 95 high.
  return (
    <HeaderBackground noFlex size={48 + top} style={styles.header}>
      <ContextualHelpStep name="step0">
        <Icon name="ico_logOutRed" size={32} />
      </ContextualHelpStep>
    </HeaderBackground>
  );
};

const Line = ({ step, children }: { step: string; children: ReactNode }) => (
  <Wrapper kind="regular">
    <ContextualHelpStep name={step}>
      <Tile>
        <Paragraph>{children}</Paragraph>
      </Tile>
    </ContextualHelpStep>
  </Wrapper>
);

const SmallButton = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <Button size="small" accessibilityLabel={children} onPress={onPress}>
    <ButtonLabel>{children}</ButtonLabel>
  </Button>
);

/**
 * Builds the name from the position, so step(1, …) describes the element named "step1". The button
 * says "Suivant" unless a fourth text is given, as for the last step.
 */
const step = (
  position: number,
  title: string,
  label: string,
  buttonLabel = 'Suivant',
): ContextualHelpStepMeta => ({ name: `step${position}`, title, label, buttonLabel });

/**
 * A position changed here needs the same change in the `name` of its ContextualHelpStep, because
 * the compiler doesn't compare the two.
 */
const steps = [
  step(0, 'Logout Icon', 'logout icon'),
  step(1, 'First Step', 'first step'),
  step(2, 'Second Step', 'second step'),
  step(3, 'Start Button', 'button'),
  step(4, 'Reset Button', 'reset', 'Terminer'),
];

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'space-between' },
  buttons: { justifyContent: 'space-between' },
  header: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'flex-end', padding: 8 },
});
