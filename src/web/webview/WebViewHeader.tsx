/*
 * Builds the header of a web page from a back arrow, a title and, on the right, either the
 * caller's element or a menu button. The arrow and the menu's actions reach the page through the
 * `webView` ref, which is read at the time of the press, so they act on the page that is mounted
 * then.
 */
import { HeaderBackButton, StackHeader, useModalContext, type IconSource } from '@zq/components';
import type { ReactNode, RefObject } from 'react';
import { NavigationHeaderTitle, handleNavigationBackPress } from '@/shared/navigation/header';
import type { Navigation } from '@/shared/navigation/routes';
import { ContextMenu, ContextMenuButton, ContextMenuItem, openContextMenu } from './ContextMenu';
import type { NavigableWebView } from './WebViewPRI';

export type WebContextMenu = {
  rubriques?: {
    titre: string;
    icon?: IconSource;
    action?: (webView: RefObject<NavigableWebView | null>, navigation: Navigation) => void;
  }[];
};

type Props = {
  title?: string;
  contextMenu?: WebContextMenu;
  navigation: Navigation;
  webView: RefObject<NavigableWebView | null>;
  withHeaderLeft: boolean;
  headerRight?: ReactNode;
};

/** Red header of a web page. Its arrow first goes back within the page, then leaves the screen. */
export const WebViewHeader = ({
  title,
  contextMenu,
  navigation,
  webView,
  withHeaderLeft,
  headerRight,
}: Props) => {
  // `handleBack` returns true if it went back in the page or left the screen itself. The fallback
  // runs when it returns false, or when no page is mounted and the result is undefined.
  const goBack = () => {
    if (!webView.current?.handleBack()) {
      handleNavigationBackPress(navigation)();
    }
  };
  // Only null or undefined lets the menu button appear: a `headerRight` of false leaves the right
  // side empty.
  return (
    <StackHeader
      navigation={navigation}
      headerLeft={() => withHeaderLeft && <HeaderBackButton onPress={goBack} />}
      headerRight={() =>
        headerRight ??
        (contextMenu && <MenuButton menu={contextMenu} navigation={navigation} webView={webView} />)
      }
    >
      <NavigationHeaderTitle>{title}</NavigationHeaderTitle>
    </StackHeader>
  );
};

type MenuButtonProps = Pick<Props, 'navigation' | 'webView'> & { menu: WebContextMenu };

const MenuButton = ({ menu: { rubriques }, navigation, webView }: MenuButtonProps) => {
  const { closeModal } = useModalContext();

  // Without `rubriques`, the button is still drawn but a press does nothing. An empty list opens a
  // panel with just the close icon.
  const openMenu = () =>
    rubriques &&
    openContextMenu(
      'PRI_WebviewContextMenu',
      <ContextMenu onRequestClose={closeModal}>
        {rubriques.map(({ titre, icon, action }, position) => (
          <ContextMenuItem
            // oxlint-disable-next-line react/no-array-index-key -- a page may give two entries one text
            key={position}
            label={titre}
            icon={icon}
            onPress={() => {
              // The menu closes before the action runs, so this call can't close a panel that the
              // action opens.
              closeModal();
              if (webView.current) {
                action?.(webView, navigation);
              }
            }}
          />
        ))}
      </ContextMenu>,
    );

  return <ContextMenuButton onPress={openMenu} />;
};
