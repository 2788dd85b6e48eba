import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type ComponentProps } from 'react';
import { useStores } from '@/shared/store/access';
import { WebViewScreen } from '@/web/webview/WebViewScreen';

/**
 * Page on which the customer blocks a card for good. It clears the known cards, so that they load again
 * afterwards.
 */
export const WebViewOppositionCarte = (props: ComponentProps<typeof WebViewScreen>) => {
  const { cardDetailStore, cardHubStore } = useStores();
  useFocusEffect(
    useCallback(() => {
      cardHubStore.clear();
      cardDetailStore.clear();
    }, [cardHubStore, cardDetailStore]),
  );
  return <WebViewScreen {...props} />;
};
