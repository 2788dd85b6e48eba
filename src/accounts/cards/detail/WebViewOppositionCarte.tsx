import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type ComponentProps } from 'react';
import { useStores } from '@/shared/store/access';
import { WebViewScreen } from '@/web/webview/WebViewScreen';

/** The page on which a card is stopped for good. Whatever was known of the customer's cards is asked for again. */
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
