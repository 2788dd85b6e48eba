import { useEffect, useState } from 'react';
import type { ViewToken } from 'react-native';
import type { WeroContact } from './contact';
import type { ContactLookups } from './ContactLookups';

const PAUSE_MS = 250;

/**
 * Looks up the visible contacts in Wero, once the customer stops scrolling. Returns the properties for the
 * list.
 */
export const useVisibleContacts = (lookups: ContactLookups, contacts: readonly WeroContact[]) => {
  // The list reads these properties only when it opens, so they are created once.
  const [watcher] = useState(() => {
    let timer: ReturnType<typeof setTimeout>;
    let places: number[] = [];
    const lookUpSoon = (seen: WeroContact[]) => {
      clearTimeout(timer);
      timer = setTimeout(() => void lookups.lookUp(seen), PAUSE_MS);
    };
    return {
      stop: () => clearTimeout(timer),
      /**
       * Runs if the contacts change. The list only reports when other rows become visible, not when a row
       * shows another contact.
       */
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
