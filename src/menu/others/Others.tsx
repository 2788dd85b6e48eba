import { useScrollToTop } from '@react-navigation/native';
import { HeaderCommon, Page, SharedStatusBar, StyledReverseScrollView, Toast } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { ToastMessage } from '@/payments/transfers/rules/texts';
import { LogoutButton } from '@/security/authentication/logout/LogoutButton';
import type { Routes, ScreenProps } from '@/shared/navigation/routes';
import { useHubFacts } from './hubFacts';
import { OthersSections } from './OthersSections';
import { getSections } from './sections';
import { useAdvertTile } from './useAdvertTile';

/** First screen of the tab "Autres", with all services and settings that have no tab of their own. */
export const Others = observer(({ route, navigation }: ScreenProps<typeof Routes.OthersHub>) => {
  const sections = getSections(useHubFacts(), useAdvertTile());
  const body = useRef<ScrollView>(null);
  useScrollToTop(body);
  useEffect(() => {
    // Only iPhones have indicators to flash.
    const flash = setTimeout(() => body.current?.flashScrollIndicators(), AFTER_THE_TRANSITION_MS);
    return () => clearTimeout(flash);
  }, []);

  return (
    <Page kind="with-header-background">
      <SharedStatusBar kind="connected" />
      <StyledReverseScrollView ref={body}>
        <HeaderCommon title="Autres">
          <LogoutButton />
        </HeaderCommon>
        <OthersSections sections={sections} />
      </StyledReverseScrollView>
      {route.params?.saveGaugeSettings && (
        <Toast
          isVisible
          message={ToastMessage.SUCCESS_SAVE_GAUGE_SETTINGS}
          toValue={15}
          defaultPosition={70}
          // Removes the parameter, so that the next save shows the message again.
          onEnd={() => navigation.setParams({ saveGaugeSettings: false })}
        />
      )}
    </Page>
  );
});

const AFTER_THE_TRANSITION_MS = 500;
