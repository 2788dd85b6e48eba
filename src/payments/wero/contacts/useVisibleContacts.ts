import { useEffect, useState } from 'react';
import type { ViewToken } from 'react-native';
import type { WeroContact } from './contact';
import type { ContactLookups } from './ContactLookups';

const PAUSE_MS = 250;

/** Asks Wero about the contacts at which the customer stops, not about those that fly past. */
export const useVisibleContacts = (lookups: ContactLookups, contacts: readonly WeroContact[]) => {
  // A list takes these once, for as long as it is there.
  const [watcher] = useState(() => {
    let timer: ReturnType<typeof setTimeout>;
    let places: number[] = [];
    const lookUpSoon = (seen: WeroContact[]) => {
      clearTimeout(timer);
      timer = setTimeout(() => void lookups.lookUp(seen), PAUSE_MS);
    };
    return {
      stop: () => clearTimeout(timer),
      /** The list tells of other places, not of other people in the same places. */
      change: (people: readonly WeroContact[]) =>
        lookUpSoon(people.filter((_, place) => places.includes(place))),
      properties: {
        viewabilityConfig: { itemVisiblePercentThreshold: 60 },
        onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken<WeroContact>[] }) => {
          places = viewableItems.map(({ index }) => index ?? -1);
          lookUpSoon(viewableItems.map(({ item }) => item));
        },
      },
    };
  });
  useEffect(() => watcher.stop, [watcher]);
  useEffect(() => watcher.change(contacts), [watcher, contacts]);
  return watcher.properties;
};
