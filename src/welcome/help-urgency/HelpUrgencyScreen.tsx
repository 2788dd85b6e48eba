import { Page, PageScrollView, SharedStatusBar } from '@zq/components';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/shared/navigation/routes';
import { HelpUrgencyModalContent } from './HelpUrgencyModalContent';
import { trackHelpUrgency } from './trackHelpUrgency';
import { useHasAcceptedAnalytics } from './useHasAcceptedAnalytics';

/** Screen "Aide & Urgence". */
export const HelpUrgencyScreen = ({ route }: ScreenProps<'HelpUrgency'>) => {
  const track = useEffectEvent(() =>
    trackHelpUrgency(!!route.params?.isJaugeConfigurable, { page_category_1: 'page-jauge' }),
  );
  useEffect(() => track(), []);
  return (
    <Page forceInset={UNDER_THE_HEADER}>
      <SharedStatusBar kind="connected" />
      <PageScrollView contentContainerStyle={styles.content}>
        <HelpUrgencyModalContent userHasAcceptedAnalyticsPrivacy={useHasAcceptedAnalytics()} />
      </PageScrollView>
    </Page>
  );
};

const UNDER_THE_HEADER = { top: 'never', bottom: 'always' } as const;

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
