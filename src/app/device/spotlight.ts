/*
 * Offers a fixed list of entries to the iPhone's search, and turns the identifier of a chosen
 * entry back into a screen. The hook does its work once, when its component mounts: it indexes the
 * list, asks for an initial identifier and listens for later ones. Both kinds of identifier go
 * through the same function, which looks them up in the same list, so each must stay unique there.
 */
import { isIOS } from '@zq/core';
import { searchEntries, type SearchEntry } from '@zq/platform';
import { useEffect } from 'react';
import { beginArrival, openPlace } from '@/links/arrival';
import { kwiboTabbarSettings } from '@/shared/assistant/useKwiboTabbarSettings';
import { isPBUser } from '@/shared/customer/privateBank';
import { inTab, type TabName } from '@/shared/navigation/inTab';
import { Routes, type RouteName } from '@/shared/navigation/routes';

type Entry = Omit<SearchEntry, 'domain'> & { place?: [tab: TabName, screen: RouteName] };

const TRANSFER = 'Effectuez un virement en toute simplicité !';

/** Entries for the phone's search. One without a place only opens the application. */
const entries: Entry[] = [
  {
    uniqueIdentifier: '1',
    title: 'Jauge',
    contentDescription: 'Visualiser rapidement votre solde',
    keywords: ['Zorvan', 'Solde', 'Opérations'],
  },
  {
    uniqueIdentifier: '2',
    title: 'Parcours de virement ponctuel',
    contentDescription: TRANSFER,
    keywords: ['Virement'],
    place: [Routes.Virements, Routes.SelectTransferSource],
  },
  {
    uniqueIdentifier: '3',
    title: 'Parcours de virement international',
    contentDescription: TRANSFER,
    keywords: ['Virement international'],
    place: [Routes.Virements, Routes.WebViewVirementInternational],
  },
  {
    uniqueIdentifier: '4',
    title: "Envoyer de l'argent avec Wero",
    contentDescription: TRANSFER,
    keywords: ['Wero'],
    place: [Routes.Virements, Routes.WeroHub],
  },
  {
    uniqueIdentifier: '5',
    title: 'Espace crédit',
    contentDescription: 'Découvrir les produits ZQ',
    keywords: ['Crédit', 'Emprunter'],
    place: [Routes.Contact, Routes.Loan],
  },
];

/** Adds the entries to the phone's search, and opens their places. Only an iPhone has this search. */
export const useSpotlight = (): void =>
  useEffect(() => {
    if (!isIOS) {
      return undefined;
    }
    const ignore = () => {};
    // `place` only serves our own navigation, so it is taken out before the entries go to the
    // index.
    const indexed = entries.map(({ place: _place, ...entry }) => ({
      ...entry,
      domain: 'Bancaire et financier',
    }));
    searchEntries.index(indexed).catch(ignore);
    searchEntries.getInitial().then(navigateWithSpotlight).catch(ignore);
    // React calls what `listen` returns as the effect's cleanup when the component unmounts.
    return searchEntries.listen((identifier) => void navigateWithSpotlight(identifier));
  }, []);

export const navigateWithSpotlight = async (identifier: string | null): Promise<void> => {
  // Null, an unknown identifier and '1', which has no place, all end here, before an arrival
  // begins.
  const place = entries.find(({ uniqueIdentifier }) => uniqueIdentifier === identifier)?.place;
  if (!place) {
    return;
  }
  const [tab, screen] = place;
  // If the assistant has replaced the contact tab, the home tab holds its screens.
  const hasContactTab = !kwiboTabbarSettings(await isPBUser()).enabled;
  await beginArrival();
  // With the assistant enabled, '5' opens `Loan` in `Accueil` instead of `Contact`. '2' stays in
  // `Virements` either way.
  const { name, params } = inTab(tab === Routes.Contact && !hasContactTab ? Routes.Accueil : tab, screen);
  openPlace({ screen: name, params });
};
