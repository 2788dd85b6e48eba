import { html } from 'hono/html';
import { actionForm } from '../pages/actionForm';

const SERVICE = '/icd/gkb/data/modifier-carte-authsec.json';

const action = (name: string) => html`<input type="hidden" name="action" value="${name}" />`;

const amount = (type: string) =>
  html`${action('plafonner')} ${type && html`<input type="hidden" name="type" value="${type}" />`}
    <p>
      <label>Nouveau montant en euros <input name="montant" type="number" min="100" required /></label>
    </p>`;

/** Forms of the pages on which customers change a card. */
export const cardForms = {
  lock: actionForm(SERVICE, 'Confirmer', { fields: action('verrouiller') }),
  oppose: actionForm(SERVICE, 'Mettre en opposition', {
    fields: html`${action('opposer')}
      <p>
        <label>Quatre derniers chiffres de la carte <input name="carte" inputmode="numeric" /></label>
      </p>
      <script>
        // The address already names the card if the customer comes from its page.
        document.currentScript.previousElementSibling.hidden = location.hash.includes('aliasCarte');
      </script>`,
    call: 'invaliderCache',
  }),
  activate: actionForm(SERVICE, 'Activer ma carte', { fields: action('activer') }),
  travel: actionForm(SERVICE, 'Enregistrer ma déclaration', {
    fields: html`${action('voyager')}
      <p>
        <label>Nombre de pays <input name="pays" type="number" min="0" value="1" required /></label>
      </p>`,
  }),
  ceiling: actionForm(SERVICE, 'Valider', { fields: amount('') }),
  paymentCeiling: actionForm(SERVICE, 'Valider', { fields: amount('P') }),
  withdrawalCeiling: actionForm(SERVICE, 'Valider', { fields: amount('R') }),
};
