import { HeaderBackground, SharedStatusBar, useComponentsTheme } from '@zq/components';

/** Behind the headers of the screens that a prospect sees. */
export const WhiteBackground = () => (
  <HeaderBackground size={133} style={useComponentsTheme().components.headerCommon.light}>
    <SharedStatusBar kind="default" />
  </HeaderBackground>
);
