import { useCallback, useRef } from 'react';
import { useArrival } from '@/shared/presence/useArrival';
import { rootStore } from '@/shared/store/access';

type Forget = (stores: ReturnType<typeof rootStore>) => void;

/** Pages that customers open to change a card, or to add an option to it. */
const CARD_PAGES = /\/icd\/(?:gkb|crtes|sfo|forms\/activ_desac_ss_contact)|\/moyens-paiement\//;

/** Functions that clear what a page of the bank can change, by the addresses of these pages. */
const CHANGES: readonly (readonly [pages: RegExp, forget: Forget])[] = [
  [
    CARD_PAGES,
    ({ cardDetailStore, cardHubStore }) => {
      cardDetailStore.clear();
      cardHubStore.clear();
    },
  ],
  [/\/icd\/(?:gkb\/dec-|crtes\/)/, ({ plafondCardStore }) => plafondCardStore.clear()],
  [/#\/parametrageComptes/, ({ resetCBO }) => resetCBO()],
];

/**
 * Returns a function that notes each page on screen. When the customer leaves the screen, the data that these
 * pages can change are cleared, so that they load again. A push, an advert or another page may have opened
 * them, so no caller has to know what they change.
 */
export const useForgetChanged = (): ((address: string) => void) => {
  const visited = useRef(new Set<Forget>()).current;
  useArrival(useCallback(() => () => visited.forEach((forget) => forget(rootStore())), [visited]));
  return (address) =>
    CHANGES.forEach(([pages, forget]) => {
      if (pages.test(address)) {
        visited.add(forget);
      }
    });
};
