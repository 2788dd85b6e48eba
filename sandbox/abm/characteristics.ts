import type { Account } from '../accounts/Account';
import { addMonths, type Day } from '../world/days';
import { toAmount } from './records';

/**
 * Returns the characteristics of a product. The application chooses the text for each cell by the cell's
 * type.
 */
export const describeProduct = ({ terms, balance }: Account, today: Day) => ({
  sections: [
    {
      type: 'CAR',
      cellules: [
        { type: 'DATE_OUV', date: addMonths(today, -30) },
        ...(terms.product === 'AVANCE_PATRIMOINE'
          ? [
              { type: 'MONTANT_PRET', montant: toAmount(-balance) },
              { type: 'TEXTE', libelle: 'Garantie', valeur: 'Contrat d’assurance vie' },
            ]
          : [
              { type: 'TAUX_EN_VIGUEUR', label: 'Brut annuel', tauxNominal: 3.5 },
              { type: 'FISCALITE', libelle: 'Exonéré d’impôt et de prélèvements sociaux' },
            ]),
      ],
    },
    {
      type: 'SITU',
      dateSitu: addMonths(today, -1),
      cellules: [{ type: 'DERNIER_RELEVE', date: addMonths(today, -1), montant: toAmount(balance) }],
    },
    { type: 'SEPARATEUR' },
  ],
});
