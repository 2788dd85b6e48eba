import { ReactNavigationHelper } from '@zq/core';
import type { Carte, PrestationType } from '@/accounts/prestation';
import { atHub } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';

/**
 * Opens the card's own screen, which an unavailable card does not have. Without its technical number that screen could
 * never load. The tab of the cards opens instead, and the card opens from there.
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
