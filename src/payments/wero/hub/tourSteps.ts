/*
 * Builds the steps of the tour from a table of texts and event names. The map takes `event` out of
 * each entry and uses it for the analytics callbacks, so the exported steps hold just what the
 * help component expects.
 */
import type { ContextualHelpStepMeta } from '@zq/components';
import { sendTrackClick, sendTrackScreen } from '../tracking';

type Step = Pick<ContextualHelpStepMeta, 'name' | 'title' | 'label'> & { event: string };

/**
 * The order here is the order of the exported steps, and the last entry gets the closing button.
 */
const steps: Step[] = [
  {
    name: 'WeroHeader',
    title: "Demandez ou envoyez de l'argent",
    label: "Plus besoin d'IBAN, un Alias Wero (n° de téléphone, email) suffit.",
    event: 'demandez-et-envoyez-de-l-argent',
  },
  {
    name: 'WeroQRCode',
    title: 'A proximité de votre contact ?',
    label: 'Affichez ou scannez un QR code Wero pour des opérations encore plus rapides.',
    event: 'a-proximite-de-votre-contact',
  },
  {
    name: 'WeroOperation',
    title: 'Suivez vos opérations',
    label:
      "Retrouvez ici les demandes d'argent émises ou reçues (à accepter ou à refuser). Vous pouvez également accéder à la liste complète de vos opérations Wero.",
    event: 'suivez-vos-transactions',
  },
  {
    name: 'WeroParametre',
    title: 'Gérez vos paramètres Wero',
    label: 'Mettez à jour ici vos comptes utilisés dans Wero ainsi que votre profil Wero.',
    event: 'gerez-vos-parametres',
  },
];

const POP_IN = 'popin-onboarding::';

/** Steps of the guided tour of the hub. */
export const WELCOM_APP_TOUR: ContextualHelpStepMeta[] = steps.map(({ event, ...step }, index) => {
  // With four entries, index 3 is the last one.
  const isLast = index === steps.length - 1;
  // Returns a function, so nothing is sent while the module loads. The last button, for example,
  // sends `popin-onboarding::gerez-vos-parametres::clic-sur-terminer`.
  const click = (button: string) => () =>
    sendTrackClick('ClickWeroAppTour', { eventName: `${POP_IN}${event}::clic-sur-${button}` });
  return {
    ...step,
    buttonLabel: isLast ? 'Terminé' : 'Suivant',
    onUseEffectAction: () => sendTrackScreen('WeroAppTour', { eventName: POP_IN + event }),
    additionalMainButtonAction: click(isLast ? 'terminer' : 'suivant'),
    additionalCloseAction: click('fermer'),
  };
});
