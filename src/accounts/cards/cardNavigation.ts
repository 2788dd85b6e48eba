import { ReactNavigationHelper } from '@zq/core';
import type { Carte, PrestationType } from '@/accounts/prestation';
import { Routes } from '@/shared/navigation/routes';

/** Opens the card's own screen, which a card that is not available does not have. */
export const navigateToCardDetail = (
  carte: Carte,
  typePrestation: PrestationType | undefined,
  isAvailable: boolean,
): void => {
  if (isAvailable) {
    ReactNavigationHelper.navigate(Routes.CardDetail, { carte: toCardParameters(carte), typePrestation });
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
