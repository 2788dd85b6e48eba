/*
 * Draws a page with three ways on: to the accounts after a sign-in, to the bank's website for a
 * new account, and to the screen for a request that has already been made. Each handler reports
 * its click and starts its navigation without waiting for a result. The sign-in goes through
 * `useAccountsAccess`, whose `isLoading` comes back down to the button, so the component holds no
 * state of its own. Window size and the multi-profile setting only change the layout and the
 * header.
 */
import {
  Button,
  ButtonLabel,
  Icon,
  LinkWithIcon,
  Page,
  PageScrollView,
  SharedStatusBar,
  TitleWithLine,
  Wrapper,
  useDimensions,
} from '@zq/components';
import { ENV, ReactNavigationHelper, openLinkInExternalBrowser } from '@zq/core';
import { useIsMultiProfileActivated } from '@zq/multi-profile';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { LoginHeader } from '@/security/authentication/headers/LoginHeader';
import { ProfileAwareHeader } from '@/security/authentication/headers/ProfileAwareHeader';
import { Clicks } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { ReviveZone } from '@/web/adverts/ReviveZone';
import { PriReviveZoneName } from '@/web/adverts/zones';
import { WebViewPaths } from '@/web/webview/WebViewPaths';
import { HelpUrgencyLink } from '@/welcome/help-urgency/HelpUrgencyLink';
import { AccessButton } from './AccessButton';
import { useAccountsAccess } from './useAccountsAccess';

/** First screen for a customer whom this device doesn't know. */
export const FirstAccess = observer(() => {
  const { height, isSmallDevice } = useDimensions();
  // The style below moves the mark out by half its size. In a window 800 high the mark measures
  // 400, and 200 of that lies beyond the right edge.
  const markSize = height / 2;
  const isMultiProfile = useIsMultiProfileActivated();
  const { isLoading, goToAccounts } = useAccountsAccess();

  // Sets no loading flag itself. `useAccountsAccess` derives it from the state of the level check,
  // and clears it when the screen gains or loses focus.
  const signIn = () => {
    void goToAccounts();
    trackClickHere(Clicks.GoToAccounts);
  };

  const openAnAccount = () => {
    trackClickHere(Clicks.OpenAnAccount);
    void openLinkInExternalBrowser(ENV.zqWebsiteBaseUrl + WebViewPaths.openAccount());
  };

  const goToProspects = () => {
    trackClickHere(Clicks.AlreadyInitARequest);
    ReactNavigationHelper.navigate(Routes.Prospects);
  };

  // The mark comes before the scroll view, so it is painted underneath and stays still while the
  // page scrolls. The help link comes after the scroll view and stays in place too.
  return (
    <Page kind="not-connected" forceInset={{ vertical: 'always' }}>
      <SharedStatusBar />
      <View style={[styles.watermark, { right: -markSize / 2 }]}>
        <Icon name="brand_mark" size={markSize} />
      </View>
      {/* The page scrolls because an advert and enlarged text don't fit on a small phone. */}
      <PageScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        <View style={styles.header}>
          {isMultiProfile ? (
            <ProfileAwareHeader titleMode="label" onGoBack={openProfiles} />
          ) : (
            <LoginHeader />
          )}
        </View>
        <View style={[styles.column, styles.welcome]}>
          <TitleWithLine kind="connexion" accessibilityLabel="Authentification">
            Bienvenue
          </TitleWithLine>
        </View>
        <ReviveZone
          reviveZoneName={PriReviveZoneName.PRI_APPLI_PREMIER_ACCES_COEUR_PAGE}
          marginVertical
          shrinkForTablet={0.6}
        />
        <View style={[styles.column, styles.buttons]}>
          <Wrapper kind="large">
            <AccessButton stretch loading={isLoading} onPress={signIn} />
          </Wrapper>
          <Button stretch kind="dark-outline" accessibilityLabel="Ouvrir un compte" onPress={openAnAccount}>
            <ButtonLabel>Ouvrir un compte</ButtonLabel>
          </Button>
        </View>
        <View style={[styles.prospects, { flexGrow: isSmallDevice ? 1 : 0.5 }]}>
          <LinkWithIcon
            kind="semi"
            iconSource="ico_chevron_right"
            iconPosition="right"
            imageStyle={styles.arrow}
            accessibilityLabel="J'ai déjà initié une demande"
            onPress={goToProspects}
          >
            {"J'ai déjà initié une demande"}
          </LinkWithIcon>
        </View>
      </PageScrollView>
      <HelpUrgencyLink analyticsData={{ page_category_1: 'authentification' }} />
    </Page>
  );
});

/**
 * Needs nothing from the component, so it can stand outside. It is only read while rendering, when
 * the whole module has been evaluated.
 */
const openProfiles = () => ReactNavigationHelper.navigate(MultiProfileRoutes.PROFILE_LIST_BEFORE_GAUGE);

/**
 * `content` fills at least the visible height, and the `flexGrow` values share out what is left.
 * If nothing else grows, 350 free points give 200 to the header, 100 to the welcome and 50 to the
 * prospects link, which takes a larger part on a small device.
 */
const styles = StyleSheet.create({
  // Half of the bank's logo, behind everything else.
  watermark: { position: 'absolute', top: '24%', opacity: 0.07, pointerEvents: 'none' },
  content: { flexGrow: 1 },
  header: { flexGrow: 2 },
  // On a tablet the column keeps the width of a phone.
  column: { alignSelf: 'center', width: '100%', maxWidth: 480 },
  welcome: { flexGrow: 1, paddingHorizontal: 24 },
  buttons: { paddingHorizontal: 48 },
  prospects: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  arrow: { width: 16, height: 16 },
});
