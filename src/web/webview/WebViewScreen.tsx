import { useIsFocused } from '@react-navigation/native';
import { SharedStatusBar, useScreenInsets } from '@zq/components';
import type { PageState, WebViewProps, WebViewSource } from '@zq/platform';
import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getDefaultHeaderNavigationOptions } from '@/shared/navigation/header';
import type { Navigation } from '@/shared/navigation/routes';
import { closesFromEdge } from '@/shared/navigation/stackScreens';
import { WebViewHeader, type WebContextMenu } from './WebViewHeader';
import { WebViewPRI, type NavigableWebView } from './WebViewPRI';
import { webViewSourceBuilder } from './webViewSource';

/**
 * Parameters of the routes that show a web page. They come from the route's declaration or from the caller.
 */
export type WebViewParameters = {
  /** Whole address, or a path on the bank's site. */
  url?: string;
  /** "POST" sends `params` as a form. Otherwise they are part of the address. */
  method?: string;
  params?: object;
  /** Returns the page if there is no `url`. */
  webViewSourceBuilder?: (route: WebViewRoute) => WebViewSource;
  webViewTitle?: string;
  headerShown?: boolean;
  scrollEnabled?: boolean;
  /** Keeps a page without header clear of the device's edges. */
  shouldHandleSafeArea?: boolean;
  /** Shows the back button only while the page has something to go back to. */
  manageHeaderLeftDynamically?: boolean;
  /** Going back leads to the home screen instead of the page before. */
  goBackHome?: boolean;
  contextMenu?: WebContextMenu;
};

// Each route has its own parameters. Its `webViewSourceBuilder` makes the address from them.
// oxlint-disable-next-line typescript/no-explicit-any
export type WebViewRoute = { name: string; params?: any };

type Props = {
  navigation: Navigation;
  route: { name: string; params?: WebViewParameters };
  containerStyle?: StyleProp<ViewStyle>;
  shouldHandleSafeArea?: boolean;
  shouldLoad?: WebViewProps['shouldLoad'];
  /** Content at the right of the header. It replaces the menu. */
  headerRight?: ReactNode;
};

/** Screen with the web page of its route. */
export const WebViewScreen = ({ navigation, route, containerStyle, headerRight, ...props }: Props) => {
  const {
    url,
    method,
    params,
    webViewTitle = '',
    headerShown = true,
    scrollEnabled = true,
    shouldHandleSafeArea = true,
    manageHeaderLeftDynamically = false,
    goBackHome = false,
  } = route.params ?? {};
  const webView = useRef<NavigableWebView>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  const { left, right } = useSafeAreaInsets();
  const { top, bottom } = useScreenInsets();
  // A page that starts again below a sign-in would ask for another one.
  const isFocused = useIsFocused();
  const [isOpened, setIsOpened] = useState(isFocused);
  if (isFocused && !isOpened) {
    setIsOpened(true);
  }
  const withHeaderLeft = canGoBack || !manageHeaderLeftDynamically;

  // A page can set another title, which stays until the screen shows another page.
  useLayoutEffect(() => navigation.setOptions({ title: webViewTitle }), [navigation, webViewTitle, url]);

  useLayoutEffect(() => {
    navigation.setOptions({
      ...getDefaultHeaderNavigationOptions({}),
      headerShown,
      headerTransparent: false,
      headerBackground: undefined,
      ...closesFromEdge,
      header: (header: { route: Props['route']; options: { title?: string } }) => (
        <WebViewHeader
          title={header.options.title}
          contextMenu={header.route.params?.contextMenu}
          navigation={navigation}
          webView={webView}
          withHeaderLeft={withHeaderLeft}
          headerRight={headerRight}
        />
      ),
    });
  }, [navigation, headerShown, withHeaderLeft, headerRight]);

  const followPage = (page: PageState) => {
    if (page.canGoBack !== canGoBack) {
      setCanGoBack(page.canGoBack);
      // While the page can go back, an iPhone's swipe goes back within the page. Leaving the screen would
      // lose what the customer has typed.
      navigation.setOptions({ gestureEnabled: goBackHome || !page.canGoBack });
    }
  };

  const isInset = headerShown || (props.shouldHandleSafeArea ?? shouldHandleSafeArea);
  // These are margins, because the button that leaves the full screen is placed at the edges of this view.
  const clear = {
    marginTop: top,
    marginBottom: bottom,
    marginLeft: left,
    marginRight: right,
  };
  return (
    <View style={[styles.screen, isInset && clear, containerStyle]}>
      {!headerShown && <SharedStatusBar />}
      {isOpened && (
        <WebViewPRI
          ref={webView}
          title={webViewTitle || undefined}
          source={
            url === undefined && route.params?.webViewSourceBuilder
              ? route.params.webViewSourceBuilder(route)
              : webViewSourceBuilder(url, method, params)
          }
          headerShown={headerShown}
          scrollEnabled={scrollEnabled}
          shouldLoad={props.shouldLoad}
          goesBackBySwipe={!goBackHome}
          onPageChange={followPage}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
