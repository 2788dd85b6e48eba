/*
 * Turns the table `tools` into a list of links. A press passes the tab, the screen and the
 * parameters of its row to openInTab, so a new tool needs a new row and no change to the
 * component.
 */
import { LineSeparator, Link, Page, StyledReverseScrollView, Wrapper } from '@zq/components';
import { ENV } from '@zq/core';
import { Fragment } from 'react';
import { openInTab, type TabName } from '@/shared/navigation/inTab';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { WebViewPaths } from '@/web/webview/WebViewPaths';

/** List of the developers' tools. */
export const TestScreen = () => {
  return (
    <Page>
      <StyledReverseScrollView>
        <Wrapper marginHorizontal>
          <Wrapper kind="large" />
          {tools.map(({ name, tab = Routes.Autres, screen, params, isFirstOfGroup }) => (
            <Fragment key={name}>
              {isFirstOfGroup && <LineSeparator />}
              <Wrapper marginVertical={12}>
                <Link onPress={() => openInTab(tab, screen, params?.())}>{name}</Link>
              </Wrapper>
            </Fragment>
          ))}
        </Wrapper>
      </StyledReverseScrollView>
    </Page>
  );
};

/**
 * Without `tab` the tool opens in Routes.Autres. `isFirstOfGroup` draws a line above the row.
 * `params` is a function, so its values are worked out at the press and not when the module loads.
 */
type Tool = {
  name: string;
  screen: RouteName;
  tab?: TabName;
  params?: () => object;
  isFirstOfGroup?: true;
};

/**
 * The names serve as React keys, so each must be unique. The order here is the order on the
 * screen, and a group runs until the next row with `isFirstOfGroup`.
 */
const tools: readonly Tool[] = [
  { name: 'AppLinkTester', screen: Routes.AppLinkTester },
  { name: 'BridgeTester', screen: Routes.BridgeTester },
  { name: 'WebViewTester', screen: Routes.WebViewTester },
  { name: 'ContextualHelpTester', screen: Routes.ContextualHelpTester },
  {
    name: 'GetCookiesFromWebView',
    screen: Routes.WebViewCookiesTester,
    // CookiesTester reads this as `route.params.url`, so the key must keep its name.
    params: () => ({ url: `${ENV.zqSiteBaseUrl}${WebViewPaths.conseiller()}` }),
  },
  { name: 'Show App Revive Content', screen: Routes.ReviveListTest },
  { name: 'SEA Terminal Informations', screen: OobRoutes.SSE_INFO },
  { name: 'UserAgentHandler', screen: Routes.UserAgentHandler },
  { name: 'EPI', tab: Routes.Virements, screen: Routes.WeroHub, isFirstOfGroup: true },
  { name: 'Paramétrage EPI', tab: Routes.Virements, screen: Routes.WeroSettings },
  { name: 'Firebase', screen: Routes.FirebaseServicesTest },
];
