import { html } from 'hono/html';
import { page } from './template';

/** Replaces a page that the sandbox doesn't have. Shows the address and the fields that it received. */
export const stubPage = (path: string, fields: Record<string, string>) => {
  const rows = Object.entries({ Adresse: path, ...fields }).map(
    ([name, value]) =>
      html`<div>
        <dt>${name}</dt>
        <dd>${value}</dd>
      </div>`,
  );
  return page(
    'Espace client',
    html`<h1>Espace client</h1>
      <p>Cette page n’existe pas dans la banque de démonstration. L’application l’a demandée ainsi :</p>
      <dl>${rows}</dl>`,
  );
};
