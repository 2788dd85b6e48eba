/*
 * Pairs the route of each section tour with a screen that is loaded on demand. A row hands over a
 * function with its own dynamic import, which picks the slides out of the tour's module. A static
 * import of a tour here would load its slides and pictures together with this table.
 */
import type { Slide } from '@zq/components';
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import type { StackRow } from '@/shared/navigation/stackScreens';

type Props = ScreenProps<typeof Routes.OnboardingStack>;

/** Creates the screen of a tour. Its slides, texts and pictures load when it first opens. */
export const onboardingScreen = (
  load: () => Promise<readonly Slide[]>,
  settings?: Parameters<typeof lazyScreen>[1],
) =>
  lazyScreen(async () => {
    // Both loads start at once, so the wait is that of the slower one, not the sum.
    const [{ OnboardingScreen }, slides] = await Promise.all([import('./OnboardingScreen'), load()]);
    // The slides stay in this closure. They come after the spread, so a property of the same name
    // can't replace them.
    return (props: Props) => <OnboardingScreen {...props} typeOnboarding={slides} />;
  }, settings);

/** Tours that introduce the sections of the application. */
export const OnboardingScreensConfig: StackRow[] = [
  {
    route: Routes.OnboardingVirementsStack,
    screen: onboardingScreen(() =>
      import('./tours/virements').then((module) => module.VIREMENTS_ONBOARDING_CONFIG),
    ),
  },
  {
    route: Routes.OnboardingCartesStack,
    screen: onboardingScreen(() =>
      import('./tours/cartes').then((module) => module.CARTES_ONBOARDING_CONFIG),
    ),
  },
  {
    route: Routes.OnboardingEpargnerStack,
    screen: onboardingScreen(() =>
      import('./tours/epargner').then((module) => module.EPARGNER_ONBOARDING_CONFIG),
    ),
  },
  {
    route: Routes.OnboardingEmprunterStack,
    screen: onboardingScreen(() =>
      import('./tours/emprunter').then((module) => module.EMPRUNTER_ONBOARDING_CONFIG),
    ),
  },
  {
    route: Routes.OnboardingAssuranceStack,
    screen: onboardingScreen(() =>
      import('./tours/assurer').then((module) => module.ASSURER_ONBOARDING_CONFIG),
    ),
  },
];
