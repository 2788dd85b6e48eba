/*
 * Describes the first tour as data: each slide joins an animation, its texts, its buttons and the
 * names used for tracking. Two slides do more than inform, as the third asks for notifications and
 * the fourth for tracking. The flag that ends the tour is written on the last slide alone, so a
 * customer who leaves earlier sees the tour again.
 */
import type { Slide } from '@zq/components';
import { ENV, openLinkInExternalBrowser, storage } from '@zq/core';
import { crashlytics, engagement } from '@zq/platform';
import { Clicks, Screens, checkIfUserGrantediOSTrackingTransparencyPermission } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { bell } from './animations/bell';
import { card } from './animations/card';
import { personalPhone } from './animations/personalPhone';
import { welcome } from './animations/welcome';

/** Slides that a new device shows first, at each start until the customer has reached their end. */
export const ONBOARDING_CONFIG: readonly Slide[] = [
  {
    id: 1,
    isActive: true,
    source: welcome,
    texts: {
      title: "Bienvenue sur Z'Idade ZQ !",
      description: 'Une banque plus proche, plus accessible et plus innovante.',
    },
    buttons: [
      { id: 1, text: 'Découvrir', clickName: Clicks.OnboardingDecouvrir },
      {
        id: 2,
        text: "Professionnels? Rendez-vous sur Z'Idade ZQ PRO",
        asLink: true,
        clickName: Clicks.OnboardingDecouvrirAppPro,
        // `void` drops the result, because nothing on the slide waits for the browser.
        onPress: () => void openLinkInExternalBrowser(ENV.urlProfessionals),
      },
    ],
    analyticScreenName: Screens.TutorialPage1,
  },
  {
    id: 2,
    source: card,
    texts: {
      title: "Z'Idade aux nombreuses possibilités",
      description:
        "Avec Z'Idade ZQ, gérez de manière sécurisée vos comptes ZQ, votre budget, votre carte et bien plus encore.",
    },
    buttons: [{ id: 1, text: 'Suivant', clickName: Clicks.OnboardingNext }],
    analyticScreenName: Screens.TutorialPage2,
  },
  {
    id: 3,
    source: bell,
    texts: {
      title: 'Pourquoi activer ses notifications ?',
      description:
        'Vous pouvez être informé des opérations, de votre situation de compte ou encore de la validation de vos opérations en ligne.',
    },
    buttons: [
      {
        id: 1,
        text: 'Suivant',
        clickName: Clicks.OnboardingNext,
        // This button has its own handler, so it has to call `goToNextSlide` itself. The slide
        // changes without waiting for the customer's answer about notifications.
        onPress: ({ goToNextSlide }) => {
          setupBatch();
          goToNextSlide();
        },
      },
    ],
    analyticScreenName: Screens.TutorialPage3,
  },
  {
    id: 4,
    source: personalPhone,
    texts: {
      title: "Un besoin en particulier ?\nL'application est personnalisée !",
      description:
        "La qualité de notre service repose sur des services personnalisés. En activant le suivi de l'app vous allez bénéficier de toute l'expérience ZQ.",
    },
    buttons: [
      {
        id: 1,
        text: 'Suivant',
        clickName: Clicks.OnboardingTerminer,
        // The flags and the navigation follow once the check for the tracking permission has
        // resolved, so the customer doesn't leave the slide while it is pending.
        onPress: async ({ navigate }) => {
          await checkIfUserGrantediOSTrackingTransparencyPermission();
          // Written before the navigation, so that the value is already stored when the entry
          // route opens.
          storage.Global.setItem('playOnboarding', false);
          // Lets the home page and each section show their own tour.
          storage.Global.setItem('newAccueilTourAlreadyPlayed', false);
          // These flags work the other way round from the one above: true asks for a tour, whereas
          // the home page's flag is false until its tour has been played.
          storage.Global.setItem('playEpargnerOnboarding', true);
          storage.Global.setItem('playEmprunterOnboarding', true);
          storage.Global.setItem('playAssurerOnboarding', true);
          storage.Global.setItem('playCartesOnboarding', true);
          storage.Global.setItem('playVirementsOnboarding', true);
          // `OnboardingScreen` passes a `navigate` that replaces the tour, so going back doesn't
          // return to it. It also hands on the route's parameters, which keeps the place that a
          // link has requested.
          navigate(Routes.AppEntryLoading);
        },
      },
    ],
    analyticScreenName: Screens.TutorialPage4,
  },
];

/** Asks for permission to send notifications. A failure is only recorded, so that the slides go on. */
export const setupBatch = (): void => {
  // The button calls `goToNextSlide` right after this function. An exception that escaped from
  // here would leave the customer on the third slide.
  try {
    engagement.askForNotifications();
  } catch (error) {
    crashlytics.recordError(error, 'onboarding#setupBatch');
  }
};
