import { pdfDocument } from '../documents/pdfDocument';
import type { toRib } from './rib';

/** Returns the PDF with the bank details, which customers give to somebody who must pay them. */
export const ribDocument = (rib: ReturnType<typeof toRib>) => ({
  name: `RIB_${rib.numeroCompte}.pdf`,
  type: 'application/pdf',
  content: pdfDocument("Relevé d'identité bancaire", [
    `Titulaire : ${rib.civiliteTitulaire}`,
    `IBAN : ${rib.ibanFormate}`,
    `BIC : ${rib.bic}`,
    `Banque : ${rib.codeBanque}   Guichet : ${rib.codeGuichetAgence}   Compte : ${rib.numeroCompte}   Clé : ${rib.cleRib}`,
    `Domiciliation : ${rib.rueAdresseAgence}, ${rib.villeCodePostalAgence}`,
  ]),
});
