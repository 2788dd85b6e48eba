import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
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
  [
    /#\/parametrageComptes/,
    ({ abmAccountsStore, resetBalancesElsewhere, resetCBO }) => {
      resetCBO();
      // Transfers, Wero and the gauge have lists of their own, with the names of the accounts.
      resetBalancesElsewhere();
      abmAccountsStore.reset();
    },
  ],
];

/**
 * Returns a function that notes each page on screen. Clears the data that these pages can change, so that they
 * load again. A push, an advert or another page may have opened them, so no caller has to know what they
 * change.
 *
 * The data are cleared while the page is in front, because nothing else loads them then. The next screen
 * requests them before this one loses the focus, so clearing them at that moment would drop the request.
 */
export const useForgetChanged = (): ((address: string) => void) => {
  const navigation = useNavigation();
  const visited = useRef(new Set<Forget>()).current;
  useFocusEffect(useCallback(() => visited.forEach((forget) => forget(rootStore())), [visited]));
  return (address) =>
    CHANGES.forEach(([pages, forget]) => {
      if (pages.test(address) && !visited.has(forget)) {
        visited.add(forget);
        if (navigation.isFocused()) {
          forget(rootStore());
        }
      }
    });
};
