import { actionForm } from '../pages/actionForm';
import { filledList } from '../pages/filledList';

/**
 * Returns a list of the customer's payments, requests, or both. If the address ends with the id of one, the
 * page shows only that one.
 */
const operations = (...kinds: ('paiement' | 'demande')[]) =>
  filledList(
    `'/icd/edo-operations/data/liste-operations-authsec.json'`,
    `const operations = rows.filter(({ kind }) => ${JSON.stringify(kinds)}.includes(kind));
    const show = () => {
      const place = decodeURIComponent(location.hash);
      const asked = operations.filter(({ id }) => place.endsWith('/' + id));
      list.replaceChildren();
      (asked.length > 0 ? asked : operations).forEach(({ label }) => add(label));
    };
    show();
    addEventListener('hashchange', show);`,
  );

export const weroPages = {
  enrolment: actionForm('/icd/dce-profil/data/activer-wero-authsec.json', 'Activer Wero', {
    call: 'setEpiEnrolledOnDevice',
    parameters: { value: 'true' },
    callback: 'callbackSetEpiEnrolledOnDevice',
  }),
  settings: actionForm('/icd/dce-profil/data/ajouter-compte-wero-authsec.json', 'Ajouter un compte', {
    refusal: 'Tous vos comptes éligibles servent déjà à Wero.',
  }),
  all: operations('paiement', 'demande'),
  payments: operations('paiement'),
  requests: operations('demande'),
};
