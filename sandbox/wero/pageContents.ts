import { html, raw } from 'hono/html';
import { actionForm } from '../pages/actionForm';

/** The customer's payments or requests, or both; an address that ends with the number of one shows it alone. */
const operations = (...kinds: ('paiement' | 'demande')[]) =>
  html`<ul></ul>
    <script>
      ${raw(`{
      const list = document.currentScript.previousElementSibling;
      const kinds = ${JSON.stringify(kinds)};
      const show = (operations) => {
        const place = decodeURIComponent(location.hash);
        const asked = operations.filter(({ id }) => place.endsWith('/' + id));
        list.replaceChildren(...(asked.length > 0 ? asked : operations).map(({ label }) => {
          const row = document.createElement('li');
          row.textContent = label;
          return row;
        }));
      };
      fetch('/icd/edo-operations/data/liste-operations-authsec.json')
        .then((answer) => answer.json())
        .then(({ donnees }) => {
          const operations = (donnees ?? []).filter(({ kind }) => kinds.includes(kind));
          show(operations);
          addEventListener('hashchange', () => show(operations));
        });
    }`)};
    </script>`;

export const weroPages = {
  enrolment: actionForm('/icd/dce-profil/data/activer-wero-authsec.json', 'Activer Wero', {
    call: 'setEpiEnrolledOnDevice',
    parameters: { value: 'true' },
    callback: 'callbackSetEpiEnrolledOnDevice',
  }),
  all: operations('paiement', 'demande'),
  payments: operations('paiement'),
  requests: operations('demande'),
};
