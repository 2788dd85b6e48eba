import { html } from 'hono/html';
import type { BankContext } from '../bankRoutes';
import { page } from '../pages/template';

/** Returns a page of the partner. It shows the kitty if the address has a valid key. */
export const partnerPage = (c: BankContext, title: string) => {
  const kitty = c.var.world.cashbackPartner.kittyOf(c.req.query('jpzqbad') ?? '');
  const text = kitty
    ? `Votre cagnotte : ${(kitty.available / 100).toFixed(2).replace('.', ',')} €`
    : 'Ouvrez cette page depuis votre application.';
  return c.html(
    page(
      title,
      html`<h1>${title}</h1>
        <p>${text}</p>`,
    ),
    kitty ? 200 : 403,
  );
};
