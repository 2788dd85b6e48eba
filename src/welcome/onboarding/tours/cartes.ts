/*
 * Holds the texts and pictures of the cards tour and passes them to `sectionTour`, which adds ids,
 * buttons and analytics. The ids follow the position, from 1 to 4, so moving an entry renumbers
 * the slides. `theme` moves with its entry, since it is reported for that slide.
 */
import { inTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { sectionTour } from '../sectionTour';
import { cardsInHand, lockedCard, ownPicture, travelOptions } from './cartesPictures';

/**
 * The target names a tab without a screen inside it. With no shortcut, the last slide has
 * "Terminer" as its single button.
 */
export const CARTES_ONBOARDING_CONFIG = sectionTour({
  flag: 'playCartesOnboarding',
  section: 'cartes',
  target: inTab(Routes.Cartes),
  slides: [
    {
      title: 'Bienvenue dans votre espace cartes !',
      description: 'Retrouvez toutes vos cartes bancaires et personnalisez leurs paramètres.',
      theme: 'bienvenue',
      picture: cardsInHand,
    },
    {
      title: 'Gérez votre carte bancaire en temps réel.',
      description:
        'De la mise en opposition instantanée à l’augmentation ponctuelle de vos plafonds de paiement et retrait.',
      theme: 'gestion-temps-reel',
      picture: lockedCard,
    },
    {
      title: 'Personnalisez votre carte à votre image',
      description:
        'Changez de carte, ajoutez lui une option (crypto dynamique, internationale, voyageur) ou encore un visuel.',
      theme: 'personnalisation',
      picture: ownPicture,
    },
    {
      title: 'Activez en un clic les options de votre carte.',
      description:
        "Vous souhaitez déclarer un voyage à l'étranger ? Vous souhaitez modifier vos modes de paiement ? Retrouvez toutes vos préférences carte.",
      theme: 'activation-options',
      picture: travelOptions,
    },
  ],
});
