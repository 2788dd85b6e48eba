import { HeaderBackground, SharedStatusBar, useComponentsTheme } from '@zq/components';

/** Background of the headers on the screens for people who have requested an account. */
export const WhiteBackground = () => (
  <HeaderBackground size={133} style={useComponentsTheme().components.headerCommon.light}>
    <SharedStatusBar kind="default" />
  </HeaderBackground>
);
