import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type ComponentProps } from 'react';
import { useStores } from '@/shared/store/access';
import { WebViewScreen } from '@/web/webview/WebViewScreen';

/** Data that a page of the bank can change. */
export type Changed = 'card' | 'ceilings';

type Props = ComponentProps<typeof WebViewScreen>;

/**
 * Page on which the customer changes a card. Any screen with cards can follow, so all of them load their
 * cards again afterwards.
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
