/*
 * Describes the insurance tour as plain data, which `sectionTour` turns into slides as soon as the
 * module is loaded. The order of the entries is the order on screen and also decides the buttons:
 * "Découvrir", "Suivant", then "Terminer".
 */
import { inTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { sectionTour } from '../sectionTour';
import { chosenCover, contract, umbrella } from './assurerPictures';

/**
 * Both "Passer" and "Terminer" set this flag to false and open the insurance screen inside the
 * home tab.
 */
export const ASSURER_ONBOARDING_CONFIG = sectionTour({
  flag: 'playAssurerOnboarding',
  section: 'assurer',
  target: inTab(Routes.Accueil, Routes.Assurance),
  slides: [
    {
      title: 'Bienvenue sur votre Espace Assurances !',
      description:
        "Retrouvez facilement le détail de vos contrats, téléchargez rapidement vos attestations et réaliser en ligne des devis d'assurance auto et habitation !",
      theme: 'bienvenue',
      picture: umbrella,
    },
    {
      title: "Trouvez l'assurance qui vous convient",
      description:
        'Consultez notre gamme d\'Assurances depuis la rubrique "Toutes nos offres" et obtenez un tarif en quelques clics',
      theme: 'gamme-offres',
      picture: chosenCover,
    },
    {
      title: 'Tous vos contrats d’Assurance en un clic.',
      description:
        'Retrouvez facilement le détails de vos contrats dans les sections "Garanties", "Cotisation", "Sinistre", "Assistance"',
      theme: 'details-contrats',
      picture: contract,
    },
  ],
});
