/*
 * Shows the help content as a full page and tracks the visit once, when it mounts. The link leads
 * here when it can't load the sheet.
 */
import { BETWEEN_THE_BARS, Page, PageScrollView, SharedStatusBar } from '@zq/components';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useHasAcceptedAnalytics } from '@/shared/analytics/useHasAcceptedAnalytics';
import type { ScreenProps } from '@/shared/navigation/routes';
import { HelpUrgencyModalContent } from './HelpUrgencyModalContent';
import { trackHelpUrgency } from './trackHelpUrgency';

/** Screen "Aide & Urgence". */
export const HelpUrgencyScreen = ({ route }: ScreenProps<'HelpUrgency'>) => {
  // An effect event reads the current route parameters without being a dependency, so new
  // parameters don't track the visit again. Missing parameters count as false.
  const track = useEffectEvent(() =>
    trackHelpUrgency(!!route.params?.isJaugeConfigurable, { page_category_1: 'page-jauge' }),
  );
  useEffect(() => track(), []);
  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <PageScrollView contentContainerStyle={styles.content}>
        <HelpUrgencyModalContent userHasAcceptedAnalyticsPrivacy={useHasAcceptedAnalytics()} />
      </PageScrollView>
    </Page>
  );
};

/**
 * Lets short content fill the page, which gives the content's own `flexGrow` room to stretch.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
