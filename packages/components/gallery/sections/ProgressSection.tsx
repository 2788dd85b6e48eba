/*
 * Shows progress circles, gauges, step sequences, bordered leds and a tab indicator. The circles
 * and gauges have fixed values, whereas the indicator moves with local state. In the first step
 * sequence, the Step children are written without props and depend on ProgressSteps to supply
 * their position and setter; the second uses ready-made ProgressStep children.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  AnimatedProgressCircle,
  AnimatedProgressHalfCircle,
  Button,
  ButtonLabel,
  Paragraph,
  ProgressStep,
  ProgressSteps,
  RowWrapper,
  StatusLed,
  TabBarIndicator,
  Wrapper,
  lightTheme,
  palette,
  type StepProps,
} from '../../src';
import { Example } from '../Example';
import { keysOf } from '../keysOf';

/**
 * Angles are in radians and symmetric around zero, spanning 3.86, or about 221 degrees. The third
 * circle replaces endAngle with -1.93 + 2π, about 4.35, to close the full turn. That override,
 * like any other, must come after the spread, or the shared value would win.
 */
const arc = { startAngle: -1.93, endAngle: 1.93, strokeWidth: 8, animationDuration: 2000 };

export const ProgressSection = () => {
  // Either 0 or 1: the button stores 1 - tab, and the indicator's left edge becomes 0 or 105. Two
  // positions of 105 make 210, which is the frame's width of 212 less its two borders; likewise
  // its height of 46 fits within 48.
  const [tab, setTab] = useState(0);
  return (
    <Wrapper marginVertical>
      <Example name="AnimatedProgressCircle">
        <AnimatedProgressCircle {...arc} progress={0.6}>
          <Paragraph kind="large">60 %</Paragraph>
          <Paragraph kind="caption">de vos avantages</Paragraph>
        </AnimatedProgressCircle>
        <RowWrapper>
          <View style={{ flex: 1 }}>
            <AnimatedProgressCircle {...arc} progress={0.3} disabled customHeight={120} />
          </View>
          <View style={{ flex: 1 }}>
            <AnimatedProgressCircle
              {...arc}
              progress={1}
              endAngle={arc.startAngle + 2 * Math.PI}
              customColor={palette.redZQPrimary}
              customHeight={120}
            />
          </View>
        </RowWrapper>
      </Example>
      <Example name="AnimatedProgressHalfCircle">
        <RowWrapper>
          {[false, true].map((isDisabled) => (
            <View key={String(isDisabled)} style={{ flex: 1 }}>
              <AnimatedProgressHalfCircle
                progress={0.6}
                strokeWidth={12}
                gaugeHeight={150}
                isDisabled={isDisabled}
              />
            </View>
          ))}
        </RowWrapper>
      </Example>
      <Example name="ProgressSteps">
        <View style={{ height: 220 }}>
          <ProgressSteps stepActive={1}>
            <Step />
            <Step />
            <Step />
          </ProgressSteps>
        </View>
      </Example>
      <Example name="ProgressSteps, petit écran, ProgressStep">
        <View style={{ height: 220 }}>
          <ProgressSteps isSmallDevice paddingHorizontal={0}>
            {['Vos coordonnées', 'Vos revenus', 'Votre projet', 'Vos documents', 'Récapitulatif'].map(
              (title) => (
                <ProgressStep
                  key={title}
                  nextBtnText="Continuer"
                  previousBtnText="Précédent"
                  finishBtnText="Terminer"
                >
                  <Paragraph centered>{title}</Paragraph>
                </ProgressStep>
              ),
            )}
          </ProgressSteps>
        </View>
      </Example>
      <Example name="StatusLed withBorder">
        <RowWrapper style={{ gap: 12, padding: 16, backgroundColor: palette.redZQPrimary }}>
          {keysOf(lightTheme.components.statusLed).map((kind) => (
            <StatusLed key={kind} kind={kind} withBorder />
          ))}
        </RowWrapper>
      </Example>
      <Example name="TabBarIndicator">
        <View style={{ height: 48, width: 212, borderWidth: 1, borderRadius: 30 }}>
          <TabBarIndicator width={105} height={46} animatedStyle={{ left: tab * 105 }} />
        </View>
        <RowWrapper marginVertical={8}>
          <Button size="small" kind="dark-outline" onPress={() => setTab(1 - tab)}>
            <ButtonLabel>Changer</ButtonLabel>
          </Button>
        </RowWrapper>
      </Example>
    </Wrapper>
  );
};

/**
 * activeStep counts from zero, so 1 of 3 reads 'Étape 2 sur 3'. The remainder makes the button
 * wrap around: 0, 1, 2, then 0 again. When setActiveStep is absent, the optional call skips its
 * argument too, so the remainder is not computed with the default count of 0.
 */
const Step = ({ activeStep = 0, stepCount = 0, setActiveStep }: StepProps) => (
  <Wrapper centered>
    <Paragraph centered>{`Étape ${activeStep + 1} sur ${stepCount}`}</Paragraph>
    <Button onPress={() => setActiveStep?.((activeStep + 1) % stepCount)}>
      <ButtonLabel>Suivant</ButtonLabel>
    </Button>
  </Wrapper>
);
