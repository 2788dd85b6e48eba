import { Button, ButtonLabel, Page, PageScrollView, SharedStatusBar } from '@zq/components';
import { StyleSheet } from 'react-native';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { Validated } from './PoolingTransactionScreen';

/** Tells that the operation was approved on the phone, when nobody else waits to hear it. */
export const PoolingTransactionSuccessScreen = ({
  route,
  navigation,
}: ScreenProps<'OOBSDK/POOLING_TRANSACTION_SUCCESS'>) => {
  const { name, params } = route.params?.homeNavigationPayload ?? { name: Routes.MainAppSection };
  return (
    <Page forceInset={UNDER_THE_HEADER}>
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

const UNDER_THE_HEADER = { top: 'never', bottom: 'always' } as const;

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', padding: 24, gap: 24 },
});
