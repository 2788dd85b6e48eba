/*
 * Answers the requests about cards: list, detail and ceilings as JSON, changes from a form, and
 * PDF documents made on demand. Reads and changes look for the card among those of the session's
 * customer only. A change is written into the card object that the account holds, so later reads
 * of that object show it.
 */
import { lastDigits, type Card } from '../accounts/Card';
import { bankRoutes, signedIn } from '../bankRoutes';
import { sendDocument } from '../documents/document';
import { pdfDocument } from '../documents/pdfDocument';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { anything, optional, repeated, token } from '../requests/forms';
import type { Customer } from '../world/Customer';
import { cardsOf, findCard, toCardDetail, toCeilings, toListedCard } from './records';

const HUB = '/icd/gkb/data/hub';

/** A link can name no card, or something else in its place. The application then asks all the same. */
const anyCard = {
  b64e200_aliasCarte: optional(anything),
  b64e200_numeroCarteTechnique: optional(anything),
};

/** Services for cards. The application only reads, and the bank's pages make the changes. */
export const cardRoutes = bankRoutes()
  .takes()
  .get(`${HUB}/getListeCartes-authsec.json`, signedIn, (c) =>
    c.json(success(cardsOf(c.var.session.customer).map(toListedCard))),
  )
  .takes({ ...anyCard, an200_token: repeated(token) })
  .get(`${HUB}/getDetailCarte-authsec.json`, signedIn, (c) => {
    const { customer } = c.var.session;
    const held = named(customer, c.req.query());
    return c.json(held ? success(toCardDetail(held, customer.name)) : failure('err_is'));
  })
  .takes(anyCard)
  .get(`${HUB}/getCapacitesCarte-authsec.json`, signedIn, (c) => {
    const held = named(c.var.session.customer, c.req.query());
    return c.json(held ? success(toCeilings(held)) : failure('err_is'));
  })
  .forPages()
  .post('/icd/gkb/data/modifier-carte-authsec.json', signedIn, async (c) => {
    const form = Object.fromEntries(await readForm(c.req));
    const { customer } = c.var.session;
    // Tries the most exact name first. The last digits come at the end because two cards could
    // share them, and then the first one in account order is taken.
    const held =
      named(customer, form) ??
      findCard(customer, form.place) ??
      cardsOf(customer).find(({ card }) => lastDigits(card) === form.carte);
    const change = held && changes[form.action as keyof typeof changes]?.(held.card, form);
    // `change` is only a proposal up to here, so a refusal leaves the card untouched. A card in
    // `OPPOSITION` accepts no further change, not even an unlock.
    if (!change || held.card.state === 'OPPOSITION') {
      return c.json(failure('err_is'));
    }
    Object.assign(held.card, change);
    return c.json(success(null));
  })
  .forPages()
  .get('/static/Particuliers/Medias/Home/*', (c) => {
    const name = c.req.path.split('/').at(-1) ?? '';
    return sendDocument(c, {
      name,
      type: 'application/pdf',
      content: pdfDocument(name.replace('.pdf', ''), ['Document de la banque de démonstration.']),
    });
  });

type Fields = Record<string, string>;

/**
 * The technical number counts only when the alias is absent. An alias that is present but matches
 * nothing doesn't fall back to it.
 */
const named = (customer: Customer, fields: Fields) =>
  findCard(customer, fields.b64e200_aliasCarte ?? fields.b64e200_numeroCarteTechnique);

/**
 * Each entry returns just the fields to merge into the card, or null to refuse the form's value.
 */
const changes = {
  verrouiller: ({ isLocked }: Card): Partial<Card> => ({ isLocked: !isLocked }),
  opposer: (): Partial<Card> => ({ state: 'OPPOSITION' }),
  activer: (): Partial<Card> => ({ isNew: false }),
  voyager: (_: Card, { pays }: Fields): Partial<Card> | null =>
    Number(pays) >= 0 ? { countries: Number(pays) } : null,
  plafonner: (_: Card, { montant, an200_codePlafond, type = an200_codePlafond }: Fields) => {
    const amount = Number(montant) * 100;
    // Written as a negation so that NaN, from a missing or unreadable `montant`, is refused too.
    // '1500' becomes 150,000 cents.
    if (!(amount > 0)) {
      return null;
    }
    return type === 'R' ? { withdrawals: amount } : { ceiling: amount };
  },
};
