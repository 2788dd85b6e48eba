/*
 * Lays out a sign-in in two steps on one page and animates the passage between them. The caller
 * owns the number, the "remember me" choice and `showStep2`; the form reports changes through
 * callbacks. "Suivant" starts the animation, whose end calls `onStep1ToStep2AnimationEnd`, and
 * `Step2Component` appears once `showStep2` is true and the keyboard is down. Small hooks beside
 * the form move the screen reader's focus and track the steps.
 */
import { useFocusEffect } from '@react-navigation/native';
import { isUserIdValid } from '@zq/authentication';
import { Page, PageScrollView, SharedStatusBar, TitleWithLine, Wrapper } from '@zq/components';
import { useKeyboardIsUp, useSDKContext } from '@zq/core';
import { useIsMultiProfileActivated } from '@zq/multi-profile';
import { screenReader } from '@zq/platform';
import { useCallback, useEffect, useRef, type ReactNode } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { AnalyticsService, Clicks, Screens } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useHardwareBack } from '@/shared/navigation/useHardwareBack';
import { LoginHeader } from '../headers/LoginHeader';
import { overrideConfigForDemoUsersIfNeeded } from '../headers/overrideConfigForDemoUsersIfNeeded';
import { ProfileAwareHeader, type GoBack } from '../headers/ProfileAwareHeader';
import type { AuthenticationForm } from './authenticationForm';
import { IdentifiantForm } from './IdentifiantForm';
import { LoginControlStep1 } from './LoginControlStep1';

/**
 * Values of `flexGrow`, weighed against `getNumberWeight`. In mode "vk" without the keyboard, the
 * step area gets 1 of 3 parts of the free height first, and then 1.8 of 2.8, about 64%.
 */
const STEP_AREA_GROWTH = { step1: 1, step2: 1.8 };

type AuthenticationProps = Pick<
  AuthenticationForm,
  'userId' | 'isUserIdEtoile' | 'rememberMe' | 'showStep2'
> & {
  /**
   * Changes only the share of the height that the number keeps in step 2. The step itself comes
   * from `Step2Component`.
   */
  mode: 'oob' | 'vk';
  /** Disables "Suivant". */
  controlsDisabled: boolean;
  onBackPress: GoBack;
  onPressForgottenId: () => void;
  onUserIdChange: (userId: string) => void;
  onRememberMeChange: (rememberMe: boolean) => void;
  onStep1ToStep2AnimationEnd: () => void;
  /** Second step of the procedure, after the customer number. */
  Step2Component: ReactNode;
};

/** Sign-in form. The customer types their number first, and then takes the second step of the procedure. */
export const Authentication = ({
  mode,
  userId,
  isUserIdEtoile,
  rememberMe,
  showStep2,
  controlsDisabled,
  onBackPress,
  onPressForgottenId,
  onUserIdChange,
  onRememberMeChange,
  onStep1ToStep2AnimationEnd,
  Step2Component,
}: AuthenticationProps) => {
  const { setZqSiteBaseUrl } = useSDKContext();
  const isMultiProfile = useIsMultiProfileActivated();
  const isKeyboardUp = useKeyboardIsUp();
  const stepAreaGrowth = useRef(new Animated.Value(STEP_AREA_GROWTH.step1)).current;
  // If the customer edits the number during step 2, the keyboard hides that step and "Suivant"
  // comes back, although `showStep2` stays true.
  const isStep2Shown = showStep2 && !isKeyboardUp;
  const [step, focusOnStep2] = useFocusOnStep2(isStep2Shown);
  useHardwareBack(onBackPress);
  // Takes `showStep2` instead of `isStep2Shown`, so that opening and closing the keyboard doesn't
  // count as a new step.
  useStepTracking(showStep2);

  const changeUserId = (text: string) => {
    onUserIdChange(text);
    // A complete number needs no more typing, so the keyboard gives its space back at once.
    if (isUserIdValid(text) && Keyboard.isVisible()) {
      Keyboard.dismiss();
    }
  };

  const changeRememberMe = (isOn: boolean) => {
    onRememberMeChange(isOn);
    // A number flagged by `isUserIdEtoile` passes as valid without a check. Once it is no longer
    // to be remembered, the field is emptied, so that the customer types a number.
    if (!isOn && isUserIdEtoile) {
      onUserIdChange('');
    }
  };

  const goToStep2 = () => {
    if (Keyboard.isVisible()) {
      // Step 2 needs the space of the keyboard.
      Keyboard.dismiss();
    }
    // Only notes that the focus has to move. Step 2 isn't on the page yet, so there is nothing to
    // focus.
    focusOnStep2();
    void overrideConfigForDemoUsersIfNeeded(userId, setZqSiteBaseUrl);
    // The native driver can't animate layout properties such as `flexGrow`, so it is off. Once
    // `showStep2` is true, the style uses the final value directly, so a form that opens in step 2
    // has the right size without an animation.
    Animated.timing(stepAreaGrowth, {
      toValue: STEP_AREA_GROWTH.step2,
      duration: 300,
      useNativeDriver: false,
    }).start(onStep1ToStep2AnimationEnd);
    trackClickHere(Clicks.LoginControlStep1);
  };

  return (
    <Page kind="not-connected" forceInset={{ vertical: 'always' }}>
      <SharedStatusBar />
      {isMultiProfile ? (
        <ProfileAwareHeader titleMode="label" onGoBack={onBackPress} />
      ) : (
        <LoginHeader onBackPress={onBackPress} />
      )}
      <PageScrollView contentContainerStyle={styles.scrolled} keyboardShouldPersistTaps="handled">
        <View style={styles.content}>
          <View style={[styles.number, { flexGrow: getNumberWeight(mode, showStep2, isKeyboardUp) }]}>
            {!isKeyboardUp && !showStep2 && (
              <Wrapper kind="huge">
                <TitleWithLine kind="connexion" accessibilityLabel="Authentification">
                  Bienvenue
                </TitleWithLine>
              </Wrapper>
            )}
            <IdentifiantForm
              userId={userId}
              rememberMe={rememberMe}
              isUserIdValid={isUserIdEtoile || isUserIdValid(userId)}
              onUserIdChange={changeUserId}
              onRememberMeChange={changeRememberMe}
              onSubmit={controlsDisabled || isStep2Shown ? undefined : goToStep2}
            />
          </View>
          <Animated.View
            ref={step}
            importantForAccessibility="yes"
            style={[styles.step, { flexGrow: showStep2 ? STEP_AREA_GROWTH.step2 : stepAreaGrowth }]}
          >
            {isStep2Shown ? (
              Step2Component
            ) : (
              <LoginControlStep1
                nextBtnDisabled={controlsDisabled}
                onPressNext={goToStep2}
                onPressForgottenID={onPressForgottenId}
              />
            )}
          </Animated.View>
        </View>
      </PageScrollView>
    </Page>
  );
};

/** Returns the share of the free height for the customer number. Step 2 and the keyboard make it smaller. */
const getNumberWeight = (mode: 'oob' | 'vk', showStep2: boolean, isKeyboardUp: boolean) => {
  // Comes before the check of the keyboard, so in this mode the weight stays 0.8 even while the
  // customer edits the number.
  if (mode === 'oob' && showStep2) {
    return 0.8;
  }
  return isKeyboardUp || showStep2 ? 1 : 2;
};

/**
 * Returns `[step, focusOnceShown]`, which move the screen reader's focus to step 2 once it shows. The pressed
 * button has disappeared by then, so a screen reader would start again at the top.
 */
const useFocusOnStep2 = (isShown: boolean) => {
  const step = useRef<View>(null);
  // A ref, because setting it must not render the form again, and the effect has to read the
  // newest value.
  const hasGoneOn = useRef(false);
  useEffect(() => {
    if (isShown && hasGoneOn.current && step.current) {
      // Reset after one use. When step 2 reappears only because the keyboard has closed, the focus
      // stays where the customer has put it.
      hasGoneOn.current = false;
      screenReader.moveInto(step.current);
    }
  }, [isShown]);
  const focusOnceShown = () => {
    hasGoneOn.current = true;
  };
  return [step, focusOnceShown] as const;
};

const useStepTracking = (showStep2: boolean) => {
  // Runs again each time the screen gets the focus. Without `useCallback`, the function would be
  // new at each render, and each key press would be tracked as a visit.
  useFocusEffect(
    useCallback(() => {
      void AnalyticsService.trackScreen(Screens.VKAuthenticationStep, { step: 'identifiant' });
    }, []),
  );
  useEffect(() => {
    if (showStep2) {
      void AnalyticsService.trackScreen(Screens.VKAuthenticationStep, { step: 'code-secret' });
    }
  }, [showStep2]);
};

const styles = StyleSheet.create({
  scrolled: { flexGrow: 1 },
  // On a tablet, the form is as large as on a phone, and in the middle. If it is too high for
  // the window, it scrolls.
  content: {
    flexGrow: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    width: '100%',
    maxWidth: 480,
    maxHeight: 820,
    marginVertical: 'auto',
    paddingHorizontal: 24,
  },
  number: { justifyContent: 'center', paddingTop: 8 },
  step: { justifyContent: 'flex-end', paddingHorizontal: 10, paddingBottom: 10 },
});
