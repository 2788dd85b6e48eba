import { useState } from 'react';
import type { GaugeAccount, GaugeCard, GaugeSettings } from '../records';

/** What the customer chooses for the gauge. It begins as the bank has stored it. */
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
    /** Back to the stored account, or to the first where the gauge can't follow that one. */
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
