import { html, raw } from 'hono/html';
import type { Content } from '../pages/template';
import { BANKS } from './OtherBank';

const DATA = '/icd/cbo/data';

/** One thing that the customer can do, for what the address names behind its "#". */
const form = (service: string, label: string, fields: Content | '' = '') =>
  html`<form data-service="${DATA}/${service}">
      ${fields}
      <p role="status"></p>
      <button>${label}</button>
    </form>
    <script>
      ${raw(`{
        const form = document.currentScript.previousElementSibling;
        form.onsubmit = async (event) => {
          event.preventDefault();
          const body = new URLSearchParams(location.hash.split('?')[1]);
          new FormData(form).forEach((value, name) => body.set(name, value));
          const { commun } = await (await fetch(form.dataset.service, { method: 'POST', body })).json();
          form.querySelector('[role=status]').textContent =
            commun?.statut === 'OK' ? 'C’est fait. Vous pouvez revenir à l’application.' : 'Cette banque ne répond pas.';
        };
      }`)};
    </script>`;

const choices = Object.entries(BANKS).map(([code, name]) => html`<option value="${code}">${name}</option>`);

export const chooseBank = form(
  'ajouter-banque-externe-authsec.json',
  'Ajouter cette banque',
  html`<p>
    <label
      >Votre banque
      <select name="cl200_codeBanque">
        ${choices}
      </select></label
    >
  </p>`,
);

export const connectBank = form('connecter-banque-externe-authsec.json', 'M’identifier auprès de ma banque');

export const otherOperations = html`<ul></ul>
  <script>
    ${raw(`{
      const list = document.currentScript.previousElementSibling;
      const account = location.hash.split('?')[1];
      if (account) {
        fetch('${DATA}/operations-compte-externe-authsec.json?' + account)
          .then((answer) => answer.json())
          .then(({ donnees }) =>
            (donnees ?? []).forEach(({ label, amount }) =>
              list.append(Object.assign(document.createElement('li'), {
                textContent: label + ' ' + (amount / 100).toLocaleString('fr-FR', { style: 'currency', currency: 'EUR' }),
              })),
            ),
          );
      }
    }`)};
  </script>`;
