/*
 * Supplies the loans tour to `sectionTour` as data: three slides, the flag that keeps the tour
 * coming back, and the place it ends at. The first two slides get "Passer", the third doesn't.
 */
import { inTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { sectionTour } from '../sectionTour';
import { calculator, dueDates, home } from './emprunterPictures';

/**
 * The flag is written only when the tour is finished or skipped, so leaving it halfway lets it
 * open again.
 */
export const EMPRUNTER_ONBOARDING_CONFIG = sectionTour({
  flag: 'playEmprunterOnboarding',
  section: 'emprunter',
  target: inTab(Routes.Accueil, Routes.EspacePrets),
  slides: [
    {
      title: 'Vos prêts ? C’est parti !',
      description: 'Voiture, maison, petit plaisir… tous les projets ont une place chez nous !',
      theme: 'bienvenue',
      picture: home,
    },
    {
      title: 'Simulez votre crédit, concrétisez votre projet.',
      description: 'Simulez en direct votre capacité d’emprunt\nou vos mensualités.',
      theme: 'simulateur',
      picture: calculator,
    },
    {
      title: 'Échéances, mensualités, vous gérez vos prêts.',
      description: 'Prévoyez vos prochaines échéances de paiement avec la vue détaillée de vos mensualités.',
      theme: 'mensualites',
      picture: dueDates,
    },
  ],
});
