import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type ComponentProps } from 'react';
import { useStores } from '@/shared/store/access';
import { WebViewScreen } from '@/web/webview/WebViewScreen';

/** What a page of the bank can change. */
export type Changed = 'card' | 'ceilings';

type Props = ComponentProps<typeof WebViewScreen>;

/**
 * A page on which the customer changes a card. Several screens hold the card, under several names, and any of them can
 * come next: once the page is left, all of them ask for it again.
 */
export const CardPage = (props: Props) => {
  const { cardDetailStore, cardHubStore, plafondCardStore } = useStores();
  const { changed } = (props.route.params ?? {}) as { changed?: Changed };

  useFocusEffect(
    useCallback(
      () => () => {
        if (changed) {
          cardDetailStore.clear();
          cardHubStore.clear();
        }
        if (changed === 'ceilings') {
          plafondCardStore.clear();
        }
      },
      [changed, cardDetailStore, cardHubStore, plafondCardStore],
    ),
  );
  return <WebViewScreen {...props} />;
};
