import type { EventValues } from '@zq/analytics';
import { Onboarding, Page, SharedStatusBar, type Slide } from '@zq/components';
import { useCallback } from 'react';
import { AnalyticsService } from '@/shared/analytics';
import type { RouteName, Routes, ScreenProps } from '@/shared/navigation/routes';

type Props = ScreenProps<typeof Routes.OnboardingStack> & { typeOnboarding: readonly Slide[] };

/**
 * Screen that shows the slides of a tour. The next screen replaces it and gets its parameters, which can name
 * the place that a link has requested.
 */
export const OnboardingScreen = ({ typeOnboarding, navigation, route }: Props) => {
  const { replace } = navigation;
  const { params: intention } = route;
  const navigate = useCallback(
    (name: RouteName, params?: object) => replace(name, { ...intention, ...params }),
    [replace, intention],
  );

  return (
    <Page isWide kind="not-connected" forceInset={{ vertical: 'always' }}>
      <SharedStatusBar />
      <Onboarding
        onboardingConfig={typeOnboarding}
        navigate={navigate}
        onTrackScreen={trackScreen}
        onTrackClick={trackClick}
      />
    </Page>
  );
};

const trackScreen = (screen: string, ...values: [EventValues?]) =>
  void AnalyticsService.trackScreen(screen, ...values);

const trackClick = (click: string, screen: string, ...values: [EventValues?]) =>
  void AnalyticsService.trackClick(click, screen, ...values);
