/*
 * Shows the steps in a carousel with one button below it, whose label and effect depend on the
 * mode and on the current step. The carousel owns the position: the button only asks it to move,
 * and `handleIndexChanged` then updates the index, whether the customer pressed or swiped. The
 * callbacks about the enrolment are only passed on to the activation steps.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  Carousel,
  Page,
  SharedStatusBar,
  Wrapper,
  type CarouselHandle,
} from '@zq/components';
import { isForCompanies, useSDKContext } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { handleNavigationBackPress } from '@/shared/navigation/header';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import type { ScreenProps } from '@/shared/navigation/routes';
import { useVigiloTitle } from '../useVigiloTitle';
import { GARDIQ_TUTO_STEPS_CONFIG, VIGILO_ACTIVATION_STEPS_CONFIG } from './steps';
import { TutorialStepPage } from './TutorialStepPage';

/**
 * Presentation of the authenticator in five steps. It shows before an activation, or when
 * the customer asks for it.
 */
export const TutorialScreen = ({ route, navigation }: ScreenProps<'OOBSDK/TUTORIAL'>) => {
  const { mode, onOobEnrollmentSuccess, onOobEnrollmentFailure } = route.params ?? {};
  // Without parameters, or with another mode, the screen is a plain tutorial.
  const isActivating = mode === 'activation';
  const { appType } = useSDKContext();
  const isCorporate = isForCompanies(appType);
  const steps = isCorporate ? GARDIQ_TUTO_STEPS_CONFIG : VIGILO_ACTIVATION_STEPS_CONFIG;
  const vigiloTitle = useVigiloTitle();
  const { trackScreen, trackClick } = useAnalyticsContext();
  // Memoized because the focus effect below depends on it: a new function at each render would
  // report the first step again. Pages count from 0 and the reported number from 1, so page 2 is
  // sent as "3".
  const trackStep = useCallback(
    (page: number) => {
      const track = isActivating ? trackScreen.oobEnrolement : trackScreen.oobTutorial;
      track(steps[page]?.trackingTag, String(page + 1));
    },
    [isActivating, steps, trackScreen],
  );

  const carousel = useRef<CarouselHandle>(null);
  const [index, setIndex] = useState(0);
  // With five steps, the last index is 4.
  const isLast = index === steps.length - 1;

  useFocusEffect(useCallback(() => trackStep(0), [trackStep]));

  const handleIndexChanged = (page: number) => {
    // For a page outside the list, the index keeps its value and the carousel is sent back to the
    // start.
    if (!steps[page]) {
      crashlytics.recordError(new Error(`no step ${page}`), 'TutorialScreen#handleIndexChanged');
      carousel.current?.scrollTo(0);
      return;
    }
    trackStep(page);
    setIndex(page);
  };

  // During an activation, the button leaves for the next screen from any step, so the customer
  // needn't read them all. Otherwise it moves on, and goes back from the last step. `label` is
  // declared further down, but is read only at a press, after the render.
  const goOn = () => {
    trackClick.oobTutorialCTA(steps[index]?.trackingTag, String(index + 1), label);
    if (isActivating) {
      navigation.navigate(OobRoutes.ACTIVATION_STEPS, { onOobEnrollmentSuccess, onOobEnrollmentFailure });
    } else if (isLast) {
      handleNavigationBackPress(navigation)();
    } else {
      carousel.current?.next();
    }
  };

  // An activation uses the same action for both labels; the last one only names the product in
  // full.
  const labels = isActivating
    ? { next: 'Activer', last: `Activer le ${vigiloTitle}` }
    : { next: 'Suivant', last: "Retourner à l'accueil" };
  const label = isLast ? labels.last : labels.next;

  return (
    <Page isWide forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <View style={styles.carousel}>
        <Carousel
          ref={carousel}
          data={steps}
          renderItem={({ item }) => <TutorialStepPage step={item} />}
          onChangeIndex={handleIndexChanged}
        />
      </View>
      <Wrapper centered marginVertical={16}>
        <Button
          kind={isLast && !isActivating ? 'dark-outline' : 'primary'}
          accessibilityLabel={label}
          onPress={goOn}
        >
          <ButtonLabel>{label}</ButtonLabel>
        </Button>
      </Wrapper>
    </Page>
  );
};

const styles = StyleSheet.create({ carousel: { flex: 1 } });
