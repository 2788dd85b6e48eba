/*
 * Holds the content of two tutorials as ordered, read-only data. Each entry joins an icon and an
 * analytics tag to texts, and the page that draws a step leaves out the texts that are absent. The
 * order of an array is the order in which its story is told, ending with the validated operation.
 */
import type { IconName } from '@zq/components';

export type TutorialStep = {
  /** Name of the step in analytics. */
  trackingTag: string;
  source: IconName;
  /** In `description1`, "$1" stands for the name of the authenticator, and "$2" for what follows "Appli". */
  texts: { title?: string; stepInfo?: string; description1?: string; description2?: string };
};

/**
 * Shared by both lists. The introduction leaves it out, so its page begins with the drawing.
 */
const title = 'Comment ça marche ?';

/**
 * Most sentences here sit in `description2`, which the page shows as it stands. The introduction
 * also needs `description1`, because placeholders are replaced only there.
 */
export const VIGILO_ACTIVATION_STEPS_CONFIG: readonly TutorialStep[] = [
  {
    trackingTag: 'introduction',
    source: 'ico_strong_security',
    texts: {
      description1:
        'Le $1 vous permet de valider, depuis votre Appli$2, les opérations initiées sur Internet, Smartphone et Tablette.',
      description2:
        'Ce service gratuit remplace la validation d’opérations par code sécurité, que vous receviez par SMS.',
    },
  },
  {
    trackingTag: 'realisation-operation-en-ligne',
    source: 'ico_online_purchase',
    texts: { title, description2: 'Vous réalisez une opération en ligne.' },
  },
  {
    trackingTag: 'alerte-appli',
    source: 'ico_notification',
    texts: { title, description2: 'Vous recevrez une alerte sur l’appli.' },
  },
  {
    trackingTag: 'verification-operation-via-appli',
    source: 'ico_checked_list',
    texts: { title, description2: 'Vous vérifiez et confirmez l’opération.' },
  },
  {
    trackingTag: 'validation-operation',
    source: 'ico_validation',
    texts: { title, description2: 'L’opération est immédiatement validée.' },
  },
];

/**
 * The counts in `stepInfo` are written by hand, so adding or removing a step means changing "sur
 * 5" in each entry. Three tags, such as 'alerte-appli', also occur in the other list, so a tag
 * alone doesn't tell which tutorial was seen.
 */
export const GARDIQ_TUTO_STEPS_CONFIG: readonly TutorialStep[] = [
  {
    trackingTag: 'initiation-operation',
    source: 'ico_online_purchase',
    texts: { title, stepInfo: 'Etape 1 sur 5', description1: 'Initiez une opération en ligne' },
  },
  {
    trackingTag: 'alerte-appli',
    source: 'ico_notification',
    texts: { title, stepInfo: 'Etape 2 sur 5', description1: "Recevez une notification sur l'application." },
  },
  {
    trackingTag: 'connexion-abonnement',
    source: 'ico_verrouiller',
    texts: {
      title,
      stepInfo: 'Etape 3 sur 5',
      description1: "Connectez vous à l'abonnement Tresoral Net concerné par la notification.",
    },
  },
  {
    trackingTag: 'verification-operation-via-appli',
    source: 'ico_checked_list',
    texts: {
      title,
      stepInfo: 'Etape 4 sur 5',
      description1: 'Vérifiez et validez vos opérations grâce à votre code Gardiq.',
    },
  },
  {
    trackingTag: 'validation-operation',
    source: 'ico_validation',
    texts: { title, stepInfo: 'Etape 5 sur 5', description1: "L'opération est immédiatement validée." },
  },
];
