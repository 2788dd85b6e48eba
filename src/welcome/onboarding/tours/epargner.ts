/*
 * Defines the savings tour for `sectionTour`. Its three entries carry what differs between the
 * slides, while the section name and the flag are given once for the whole tour.
 */
import { inTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { sectionTour } from '../sectionTour';
import { growingCoins, projects, savingsAtAGlance } from './epargnerPictures';

/**
 * The target is a screen in the home tab, so the customer arrives there whether the tour is read
 * to the end or skipped.
 */
export const EPARGNER_ONBOARDING_CONFIG = sectionTour({
  flag: 'playEpargnerOnboarding',
  section: 'epargner',
  target: inTab(Routes.Accueil, Routes.Epargner),
  slides: [
    {
      title: 'Bienvenue dans votre espace épargne !',
      description: 'Découvrez comment gérer facilement votre épargne au quotidien.',
      theme: 'bienvenue',
      picture: growingCoins,
    },
    {
      title: 'Votre épargne à votre rythme.',
      description: 'Accédez en quelques secondes à la vue d’ensemble de vos produits d’épargne.',
      theme: 'acces-rapide',
      picture: savingsAtAGlance,
    },
    {
      title: 'À chaque projet, sa solution d’épargne.',
      description: 'Découvrez toutes nos solutions d’épargne, de la plus sécurisée à la plus dynamique.',
      theme: 'gamme-solutions',
      picture: projects,
    },
  ],
});
