/*
 * Sets up the transfers tour, the one with a shortcut on its last slide. `sectionTour` puts that
 * shortcut first and "Terminer" second, each with its own destination, and both switch the tour
 * off. The third slide brings its own click name, so its "Suivant" is reported as the end of the
 * tour although a fourth slide follows.
 */
import { Clicks } from '@/shared/analytics';
import { inTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { sectionTour } from '../sectionTour';
import { beneficiaries, history, paperPlane, sharedCoin } from './virementsPictures';

/**
 * "Passer" uses `target`, not the shortcut, so skipping opens the transfers tab itself.
 */
export const VIREMENTS_ONBOARDING_CONFIG = sectionTour({
  flag: 'playVirementsOnboarding',
  section: 'virements',
  target: inTab(Routes.Virements),
  shortcut: {
    text: 'Découvrir Wero',
    target: inTab(Routes.Virements, Routes.WeroHub),
  },
  slides: [
    {
      title: 'Vos virements où vous voulez, quand vous voulez',
      description:
        'Passez vos ordres de virements ponctuels ou permanents, instantanés ou différés, en Europe ou à l’international en toute simplicité.',
      theme: 'ou-vous-voulez-quand-vous-voulez',
      picture: paperPlane,
    },
    {
      title: 'Une gestion simple de vos bénéficiaires',
      description:
        'Ajoutez un bénéficiaire en temps réel, gérez votre liste de bénéficiaires en toute autonomie.',
      theme: 'gestion-beneficiaires',
      picture: beneficiaries,
    },
    {
      title: 'Retrouvez l’ensemble de vos virements réalisés',
      description: 'Tout le détail de vos opérations grâce à l’historique de vos virements.',
      theme: 'detail-virements',
      picture: history,
      clickName: Clicks.VerticalTourEnd,
    },
    {
      title: 'Payez vos proches sans IBAN avec Wero.',
      description: 'Un n° de tel, un email ou un QR code suffit.',
      theme: 'presentation-wero',
      picture: sharedCoin,
    },
  ],
});
