/*
 * Shows the message for an approved operation with one button that leads on to the place named in
 * the route, or to the main section.
 */
import { BETWEEN_THE_BARS, Button, ButtonLabel, Page, PageScrollView, SharedStatusBar } from '@zq/components';
import { StyleSheet } from 'react-native';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { Validated } from './PoolingTransactionScreen';

/** Confirmation of an approval on the phone. It shows only if no caller waits for the outcome. */
export const PoolingTransactionSuccessScreen = ({
  route,
  navigation,
}: ScreenProps<'OOBSDK/POOLING_TRANSACTION_SUCCESS'>) => {
  // `useRemoteApproval` opens this page without parameters, so from there the button leads to the
  // main section, and `params` is undefined.
  const { name, params } = route.params?.homeNavigationPayload ?? { name: Routes.MainAppSection };
  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <PageScrollView contentContainerStyle={styles.content}>
        <Validated />
        <Button accessibilityLabel="Continuer" onPress={() => navigation.navigate(name, params)}>
          <ButtonLabel>Continuer</ButtonLabel>
        </Button>
      </PageScrollView>
    </Page>
  );
};

/**
 * `flexGrow` lets short content fill the height and be centred, while taller content can still
 * scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', padding: 24, gap: 24 },
});
