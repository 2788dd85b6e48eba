import { useState } from 'react';
import type { GaugeAccount, GaugeCard, GaugeSettings } from '../records';

/**
 * Returns the account and card for the gauge, with functions to change them. The first choice is the stored
 * account. If the gauge can't follow it, this is the first account.
 */
export const useFavourite = (stored: GaugeSettings, accounts: readonly GaugeAccount[]) => {
  const select = ({ idPrestation, idPrestationTech, libellePrestation, cartes }: GaugeAccount) => {
    const card =
      cartes?.find(({ numeroCarteTech }) => numeroCarteTech === stored.numeroCarteTech) ?? cartes?.[0];
    return {
      idPrestation,
      idPrestationTech,
      libellePrestation,
      libelleCarte: card?.libelleCarte ?? '',
      numeroCarte: card?.numeroCarte ?? '',
      numeroCarteTech: card?.numeroCarteTech ?? '',
    };
  };
  const first = accounts.find(({ idPrestation }) => idPrestation === stored.idPrestation) ?? accounts[0];
  const initial: GaugeSettings = { ...stored, ...(first && select(first)) };
  const [favourite, setFavourite] = useState(initial);

  return {
    favourite,
    account: accounts.find(({ idPrestationTech }) => idPrestationTech === favourite.idPrestationTech),
    chooseAccount: (account: GaugeAccount) => setFavourite({ ...favourite, ...select(account) }),
    chooseCard: ({ libelleCarte, numeroCarte, numeroCarteTech }: GaugeCard) =>
      setFavourite({ ...favourite, libelleCarte, numeroCarte, numeroCarteTech }),
    /** Shows or hides the gauge, and selects the stored account again. */
    toggleGauge: () => setFavourite({ ...initial, restitPerso: favourite.restitPerso ? 0 : 1 }),
  };
};
