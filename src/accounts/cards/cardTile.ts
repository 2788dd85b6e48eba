import type { AccountTileProps } from '@zq/components';
import { TypeCarteDisplayed } from '@/accounts/accountTexts';
import type { Carte } from '@/accounts/prestation';
import { getStateCard } from '@/accounts/prestationRules';
import { getCardImage } from './getCardImage';

/** Returns the props that all tiles of a card share: its name, picture, number and state. */
export const toCardTile = (carte: Carte): AccountTileProps => {
  const { isOpposed, isIndispo, label, labelColor } = getStateCard(carte.etatCarte);
  const isNumberHidden = isIndispo || !carte.numeroCompteFormate;
  return {
    label: carte.carteHlvDataDTO?.labelHlv || carte.labelToDisplay,
    kindTitle: 'section',
    iconLeft: getCardImage(carte.regroupementProduits, carte.carteHlvDataDTO?.idHlv),
    isOpposed,
    opposedKind: 'secondary',
    // An empty text would hide the whole line, and with it the type of debit.
    numeroCompte: carte.numeroCompteFormate || carte.etatCarte,
    isNumberFormatted: true,
    numberPrefix: isNumberHidden ? '' : 'N°',
    maskNumber: isNumberHidden,
    numberSuffix: carte.carteDebitDiffere
      ? TypeCarteDisplayed.DEBIT_DIFFEREE
      : TypeCarteDisplayed.DEBIT_IMMEDIAT,
    additionnalLabel: label,
    additionnalLabelColor: labelColor,
  };
};
