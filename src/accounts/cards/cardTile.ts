import type { AccountTileProps } from '@zq/components';
import { TypeCarteDisplayed } from '@/accounts/accountTexts';
import type { Carte } from '@/accounts/prestation';
import { getStateCard } from '@/accounts/prestationRules';
import { getCardImage } from './getCardImage';

/** What every tile of a card says: its name, its picture, its number and its state. */
export const toCardTile = (carte: Carte): AccountTileProps => {
  const { isOpposed, isIndispo, label, labelColor } = getStateCard(carte.etatCarte);
  return {
    label: carte.carteHlvDataDTO?.labelHlv || carte.labelToDisplay,
    kindTitle: 'section',
    iconLeft: getCardImage(carte.regroupementProduits, carte.carteHlvDataDTO?.idHlv),
    isOpposed,
    opposedKind: 'secondary',
    numeroCompte: carte.numeroCompteFormate || carte.etatCarte,
    isNumberFormatted: true,
    numberPrefix: isIndispo ? '' : 'N°',
    maskNumber: isIndispo,
    numberSuffix: carte.carteDebitDiffere
      ? TypeCarteDisplayed.DEBIT_DIFFEREE
      : TypeCarteDisplayed.DEBIT_IMMEDIAT,
    additionnalLabel: label,
    additionnalLabelColor: labelColor,
  };
};
