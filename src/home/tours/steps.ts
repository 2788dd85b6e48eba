/*
 * Holds the texts of both guided tours and turns them into the steps that the contextual help
 * displays. `toStep` looks up a name and adds tracking for the display and the main button.
 * `freshInstallSteps` chooses and orders the names for the tour after an installation, while the
 * assistant's tour is a fixed list. The `thematique` goes to analytics and isn't part of the
 * finished step.
 */
import type { ContextualHelpStepMeta } from '@zq/components';
import { AnalyticsService, type ClickKey } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';

type Step = Pick<ContextualHelpStepMeta, 'title' | 'label'> & { thematique: string };

/** Steps by the name of the `ContextualHelpStep` to which they point. */
const steps = {
  AccueilStep1: {
    title: 'Personnalisez votre accueil grâce à nos widgets',
    label: 'Visualisez simplement et rapidement, les informations les plus importantes.',
    thematique: 'personnalisation-widgets',
  },
  AccueilStep2: {
    title: 'Retrouvez ici toutes vos notifications',
    label: '',
    thematique: 'notifications',
  },
  AccueilStep3: {
    title: 'Un accès rapide à vos comptes',
    label: 'Le solde de vos comptes à jour, à tout moment.',
    thematique: 'acces-comptes',
  },
  AccueilStep4: {
    title: 'Un accès rapide vers tous vos produits',
    label: "Découvrez et souscrivez facilement à nos offres de crédit, d'épargne et d'assurance.",
    thematique: 'acces-produits',
  },
  AccueilStepContact: {
    title: 'Un conseiller disponible pour vous répondre',
    label: 'Une question ? Nos experts sont là pour vous répondre.',
    thematique: 'acces-contact',
  },
  AccueilStepVirements: {
    title: 'Accédez à tous vos virements',
    label: 'Réalisez un virement, payez facilement avec Wero, gérez vos plafonds et bénéficiaires.',
    thematique: 'acces-virements',
  },
  AccueilStepCartes: {
    title: 'Gérez votre carte bancaire en temps réel',
    label: 'Modifiez vos plafonds ou faites opposition, pilotez la gestion de vos cartes.',
    thematique: 'gestion-carte',
  },
  AccueilStepKwibo: {
    title: 'Votre Assistant',
    label: 'Accessible partout pour répondre à vos questions.',
    thematique: 'acces-kwibo',
  },
  AccueilStepAutres: {
    title: 'Au service de votre quotidien',
    label:
      'Téléchargez votre RIB, gérez votre budget, paramétrez votre biométrie, accédez à vos relevés de compte en ligne...',
    thematique: 'hub-autres',
  },
  KwiboOnboardingStep1: {
    title: 'Contacts',
    label: 'Retrouvez la messagerie, prise de RDV, n° de téléphone',
    thematique: 'acces-contact',
  },
  KwiboOnboardingStep2: {
    title: 'Votre Assistant',
    label: 'Accessible partout pour répondre à vos questions',
    thematique: 'acces-kwibo',
  },
} as const satisfies Record<string, Step>;

/**
 * Restricts names to the keys of `steps`, so a misspelt one fails to compile instead of finding no
 * text at run time.
 */
type StepName = keyof typeof steps;

/**
 * Returns the steps after an installation. If the assistant replaces the contact tab, the header has a
 * contact button instead of the one for widgets.
 */
export const freshInstallSteps = (isAssistantOn: boolean): ContextualHelpStepMeta[] => {
  // The order here is the order of the tour. The assistant changes the third and the seventh
  // place: with it they are contact and assistant, without it widgets and contact. Contact thus
  // appears once either way, and the length stays eight.
  const names: StepName[] = [
    'AccueilStep3',
    'AccueilStep4',
    isAssistantOn ? 'AccueilStepContact' : 'AccueilStep1',
    'AccueilStep2',
    'AccueilStepVirements',
    'AccueilStepCartes',
    isAssistantOn ? 'AccueilStepKwibo' : 'AccueilStepContact',
    'AccueilStepAutres',
  ];
  return names.map((name, index) => {
    // With eight names this is index 7. The last step differs in its button label and in the click
    // that is tracked.
    const isLast = index === names.length - 1;
    return {
      ...toStep(name, isLast ? 'ApptourStepPopinOnEnd' : 'ApptourStepPopinOnNext'),
      buttonLabel: isLast ? 'Terminé' : 'Suivant',
      // Leaving the tour early is tracked apart from the main button. The assistant's steps have
      // no such action.
      additionalCloseAction: () => trackStep('ApptourStepPopinOnClose', steps[name].thematique),
    };
  });
};

/**
 * Built once, when the module loads, as it depends on no setting. This works above the definition
 * of `toStep` only because function declarations are hoisted; a `const` arrow function would throw
 * here.
 */
export const KWIBO_ONBOARDING_CONFIG_CONTEXTUAL_HELP: ContextualHelpStepMeta[] = [
  { ...toStep('KwiboOnboardingStep1', 'KwiboOnboardingStepPopinOnNext'), buttonLabel: 'Suivant' },
  { ...toStep('KwiboOnboardingStep2', 'KwiboOnboardingStepPopinOnEnd'), buttonLabel: 'Terminer' },
];

function toStep(name: StepName, click: ClickKey) {
  const { title, label, thematique } = steps[name];
  return {
    name,
    title,
    label,
    // `void` makes the callback return undefined instead of the result of the tracking call.
    onUseEffectAction: () => void AnalyticsService.trackScreen('ApptourStepPopin', { thematique }),
    additionalMainButtonAction: () => trackStep(click, thematique),
  };
}

const trackStep = (click: ClickKey, thematique: string) =>
  void AnalyticsService.trackClick(click, Routes.Accueil, { thematique });
