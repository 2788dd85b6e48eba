import { ReactNavigationHelper } from '@zq/core';
import type { Carte, PrestationType } from '@/accounts/prestation';
import { atHub } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';

/**
 * Opens the page of a card. An unavailable card has none. Without the technical number of the card, the page
 * could never load. So the tab of the cards opens instead, where the customer can choose the card.
 */
export const navigateToCardDetail = (
  carte: Carte,
  typePrestation: PrestationType | undefined,
  isAvailable: boolean,
): void => {
  if (!isAvailable) {
    return;
  }
  if (carte.numeroCarteTechnique) {
    ReactNavigationHelper.navigate(Routes.CardDetail, { carte: toCardParameters(carte), typePrestation });
  } else {
    const { name, params } = atHub(Routes.Cartes);
    ReactNavigationHelper.navigate(name, params);
  }
};

export const isAvailable = ({ etatCarte }: Carte): boolean => etatCarte !== 'INDISPONIBLE';

export const toCardParameters = (carte: Carte) => ({
  idPrestationTechnique: carte.idTechnique,
  aliasCarte: null,
  idPrestation: null,
  numeroCompteLastDigits: '',
  typeCarte: {
    id: carte.labelToDisplay,
    libelle: carte.labelUtilisateursPrestation || carte.labelToDisplay,
  },
  codeTypeDebit: carte.carteDebitDiffere ? '1' : '2',
  numeroCarteTechnique: carte.numeroCarteTechnique,
});
