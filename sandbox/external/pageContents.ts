/*
 * Builds what the pages for other banks contain: two forms that post to the services under one
 * common path, and a list that reads an account's operations.
 */
import { html } from 'hono/html';
import { actionForm } from '../pages/actionForm';
import { filledList } from '../pages/filledList';
import { BANKS } from './OtherBank';

const DATA = '/icd/cbo/data';

const choices = Object.entries(BANKS).map(([code, name]) => html`<option value="${code}">${name}</option>`);

const REFUSAL = 'Cette banque ne répond pas.';

export const chooseBank = actionForm(`${DATA}/ajouter-banque-externe-authsec.json`, 'Ajouter cette banque', {
  refusal: REFUSAL,
  fields: html`<p>
    <label
      >Votre banque
      <select name="cl200_codeBanque">
        ${choices}
      </select></label
    >
  </p>`,
});

export const connectBank = actionForm(
  `${DATA}/connecter-banque-externe-authsec.json`,
  'M’identifier auprès de ma banque',
  { refusal: REFUSAL },
);

/**
 * The part of the page's hash after "?" becomes the query of the service. Amounts arrive in cents,
 * so 152001 is shown as 1520.01 euros in French format.
 */
export const otherOperations = filledList(
  `'${DATA}/operations-compte-externe-authsec.json?' + location.hash.split('?')[1]`,
  `rows.forEach(({ label, amount }) => add(
    label + ' ' + (amount / 100).toLocaleString('fr-FR', { style: 'currency', currency: 'EUR' }),
  ));`,
);
