import type { RibAnswer } from '../services';

export type Rib = RibAnswer['donnees'];

export const RIB_TITLE = "Relevé d'Identité Bancaire";

export const ribTextOf = ({ codeBanque, codeGuichetAgence, numeroCompte, cleRib }: Rib): string =>
  [codeBanque, codeGuichetAgence, numeroCompte, cleRib].join(' ');

export const domiciliationOf = ({ rueAdresseAgence, villeCodePostalAgence }: Rib): string =>
  [rueAdresseAgence, villeCodePostalAgence].filter(Boolean).join('\n');

/** All the details in one message. */
export const sharedTextOf = (rib: Rib): string =>
  [
    ['Titulaire :', rib.civiliteTitulaire],
    ['RIB:', ribTextOf(rib)],
    ['IBAN :', rib.ibanFormate],
    ['Domiciliation :', domiciliationOf(rib)],
    ['BIC-Adresse Swift :', rib.bic],
  ]
    .map((entry) => entry.join('\n'))
    .join('\n\n');
