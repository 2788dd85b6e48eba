import { useFocusEffect } from '@react-navigation/native';
import {
  Button,
  ButtonLabel,
  Icon,
  Page,
  Paragraph,
  RemoteCommonError,
  UNDER_THE_HEADER,
  Wrapper,
} from '@zq/components';
import { RemoteData, useFocusDataStore } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardLiftWrapper } from '@/payments/common/KeyboardLiftWrapper';
import { TransfersSkeletonLoader } from '@/payments/common/skeletons';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { toPlans } from './accountChoices';
import { PelTransferForm } from './PelTransferForm';
import type { PelListeComptes } from './records';

/** Page on which customers pay into their housing-savings plans. */
export const PelTransferScreen = observer(({ navigation }: { navigation: Navigation }) => {
  const [plans, reload] = usePelListeComptes();
  const explanation = RemoteData.isSuccess(plans) ? plans.value.messageErreur : undefined;
  return (
    <Page forceInset={UNDER_THE_HEADER}>
      {RemoteData.isFailure(plans) || explanation ? (
        <Wrapper centered marginVertical>
          <RemoteCommonError message={explanation} onPress={reload} />
        </Wrapper>
      ) : RemoteData.isSuccess(plans) ? (
        <Plans data={plans.value} reload={reload} navigation={navigation} />
      ) : (
        <TransfersSkeletonLoader />
      )}
    </Page>
  );
});

const usePelListeComptes = () => {
  const [plans, reload] = useFocusDataStore(
    useStores().pelListeComptesDataStore,
    // The bank can send an explanation instead of the plans.
    (answer): PelListeComptes & { messageErreur?: string } => answer,
  );
  // The plans load again when an earlier payment ends. The form stays meanwhile, or the customer would lose
  // what they have typed.
  const kept = useRef(plans);
  if (hasForm(plans) || !hasForm(kept.current)) {
    kept.current = plans;
  }
  return [kept.current, reload] as const;
};

const hasForm = (plans: RemoteData<{ messageErreur?: string }>) =>
  RemoteData.isSuccess(plans) && !plans.value.messageErreur;

type PlansProps = { data: PelListeComptes; reload: () => void; navigation: Navigation };

const Plans = ({ data, reload, navigation }: PlansProps) => {
  useFocusEffect(useCallback(() => void AnalyticsService.trackScreen(Screens.PelTransfer), []));
  if (!data.nombreTotalOccurrence) {
    return <NoPlan onDiscover={() => navigation.navigate(Routes.DiscoverPel)} />;
  }
  return toPlans(data).sections.length > 0 ? (
    <KeyboardLiftWrapper>
      <PelTransferForm data={data} />
    </KeyboardLiftWrapper>
  ) : (
    // The customer has plans, but the bank has sent none with an account that can pay into it.
    <Wrapper centered marginVertical>
      <RemoteCommonError onPress={reload} />
    </Wrapper>
  );
};

const NoPlan = ({ onDiscover }: { onDiscover: () => void }) => (
  <>
    <View style={styles.nothing}>
      <Icon name="ico_no_pel" size={70} />
      <Paragraph kind="semiLink" centered>
        Vous ne possédez pas de Plan Epargne Logement
      </Paragraph>
    </View>
    <Wrapper centered marginVertical>
      <Button kind="textWithLine" accessibilityLabel="Découvrez les avantages du PEL" onPress={onDiscover}>
        <ButtonLabel>Découvrez les avantages du PEL</ButtonLabel>
      </Button>
    </Wrapper>
  </>
);

const styles = StyleSheet.create({
  nothing: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 16 },
});
