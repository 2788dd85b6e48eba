import { useState } from 'react';
import type { GaugeAccount, GaugeCard, GaugeSettings } from '../records';

/**
 * Returns the account and card for the gauge, with functions to change them. The first choice is the stored
 * one.
 */
export const useFavourite = (stored: GaugeSettings, accounts: readonly GaugeAccount[]) => {
  const [favourite, setFavourite] = useState(stored);
  const account = accounts.find(({ idPrestationTech }) => idPrestationTech === favourite.idPrestationTech);

  const choose = (part: Partial<GaugeSettings>) => setFavourite((current) => ({ ...current, ...part }));

  const chooseCard = ({ libelleCarte, numeroCarte, numeroCarteTech }: GaugeCard) =>
    choose({ libelleCarte, numeroCarte, numeroCarteTech });

  const chooseAccount = ({ idPrestation, idPrestationTech, libellePrestation, cartes }: GaugeAccount) => {
    const card =
      cartes?.find(({ numeroCarteTech }) => numeroCarteTech === stored.numeroCarteTech) ?? cartes?.[0];
    choose({
      idPrestation,
      idPrestationTech,
      libellePrestation,
      libelleCarte: card?.libelleCarte ?? '',
      numeroCarte: card?.numeroCarte ?? '',
      numeroCarteTech: card?.numeroCarteTech ?? '',
    });
  };

  return {
    favourite,
    account,
    chooseAccount,
    chooseCard,
    /** Selects the stored account again. If the gauge can't follow it, this is the first account. */
    chooseStored: () => {
      const account =
        accounts.find(({ idPrestation }) => idPrestation === stored.idPrestation) ?? accounts[0];
      if (account) {
        chooseAccount(account);
      }
    },
    toggleGauge: () => choose({ restitPerso: favourite.restitPerso ? 0 : 1 }),
  };
};
