import { useEffect, useState } from 'react';
import type { ViewToken } from 'react-native';
import type { WeroContact } from './contact';
import type { ContactLookups } from './ContactLookups';

const PAUSE_MS = 250;

/** Asks Wero about the contacts at which the customer stops, not about those that fly past. */
export const useVisibleContacts = (lookups: ContactLookups) => {
  // A list takes these once, for as long as it is there.
  const [watcher] = useState(() => {
    let timer: ReturnType<typeof setTimeout>;
    return {
      stop: () => clearTimeout(timer),
      properties: {
        viewabilityConfig: { itemVisiblePercentThreshold: 60 },
        onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken<WeroContact>[] }) => {
          clearTimeout(timer);
          timer = setTimeout(() => void lookups.lookUp(viewableItems.map(({ item }) => item)), PAUSE_MS);
        },
      },
    };
  });
  useEffect(() => watcher.stop, [watcher]);
  return watcher.properties;
};
