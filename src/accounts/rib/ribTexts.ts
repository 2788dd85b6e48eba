import type { RibAnswer } from '../services';

export type Rib = RibAnswer['donnees'];

export const RIB_TITLE = "Relevé d'Identité Bancaire";

export const domiciliationOf = ({ rueAdresseAgence, villeCodePostalAgence }: Rib): string =>
  joined([rueAdresseAgence, villeCodePostalAgence], '\n');

/**
 * Returns the bank details in the order in which they are shown. `name` identifies a copied entry, and
 * `heading` introduces it in a shared message.
 */
export const ribEntriesOf = (rib: Rib) =>
  [
    { name: 'Titulaire', heading: 'Titulaire :', text: rib.civiliteTitulaire },
    {
      name: 'RIB',
      heading: 'RIB:',
      text: joined([rib.codeBanque, rib.codeGuichetAgence, rib.numeroCompte, rib.cleRib], ' '),
    },
    { name: 'IBAN', heading: 'IBAN :', text: rib.ibanFormate },
    { name: 'Domiciliation', heading: 'Domiciliation :', text: domiciliationOf(rib) },
    { name: 'BIC', title: 'BIC-Adresse Swift', heading: 'BIC-Adresse Swift :', text: rib.bic },
  ].flatMap(({ text, ...entry }) => (text ? [{ ...entry, text }] : []));

/** Returns all bank details as one message. */
export const sharedTextOf = (rib: Rib): string =>
  ribEntriesOf(rib)
    .map(({ heading, text }) => `${heading}\n${text}`)
    .join('\n\n');

/** Joins the parts, without those that the bank left out. */
const joined = (parts: readonly (string | null | undefined)[], separator: string): string =>
  parts.filter(Boolean).join(separator);
