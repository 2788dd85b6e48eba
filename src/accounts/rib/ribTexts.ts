import type { RibAnswer } from '../services';

export type Rib = RibAnswer['donnees'];

export const RIB_TITLE = "Relevé d'Identité Bancaire";

export const domiciliationOf = ({ rueAdresseAgence, villeCodePostalAgence }: Rib): string =>
  joined([rueAdresseAgence, villeCodePostalAgence], '\n');

/** The details in their order: by which name one is copied, how a message begins it, and what it says. */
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

/** All the details in one message. */
export const sharedTextOf = (rib: Rib): string =>
  ribEntriesOf(rib)
    .map(({ heading, text }) => `${heading}\n${text}`)
    .join('\n\n');

/** Without what the bank leaves out. */
const joined = (parts: readonly (string | null | undefined)[], separator: string): string =>
  parts.filter(Boolean).join(separator);
