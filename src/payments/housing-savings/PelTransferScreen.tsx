/*
 * Loads the customer's plans and decides which page fits the answer: an error with a retry, a
 * skeleton, the payment form or an invitation to discover the plan. The answer first passes
 * through `refuseExplanation`, then through `useKeptOnceLoaded`, and only the result is rendered.
 * `Plans` handles a loaded answer and tells a customer without a plan from one whose plans can't
 * be used.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Button, ButtonLabel, Icon, Page, Paragraph, RemoteCommonError, Wrapper } from '@zq/components';
import { RemoteData, useFocusDataStore } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardLiftWrapper } from '@/payments/common/KeyboardLiftWrapper';
import { TransfersSkeletonLoader } from '@/payments/common/skeletons';
import { useKeptOnceLoaded } from '@/payments/common/useKeptOnceLoaded';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { toPlans } from './accountChoices';
import { PelTransferForm } from './PelTransferForm';
import type { PelListeComptes } from './records';
import { PelFunctionalError } from './services';

/** Page on which customers pay into their housing-savings plans. */
export const PelTransferScreen = observer(({ navigation }: { navigation: Navigation }) => {
  // The selector returns the data unchanged and only widens its type, so that `messageErreur` can
  // be read.
  const [answer, reload] = useFocusDataStore(
    useStores().pelListeComptesDataStore,
    (plans): PlansOrExplanation => plans,
  );
  // The order matters. An explanation has to become a failure before the hook sees it, or it would
  // count as loaded data and replace the plans. Once plans have loaded, a later pending or failed
  // answer leaves the open form in place, so the error page appears only if no plans have loaded
  // yet.
  const plans = useKeptOnceLoaded(refuseExplanation(answer));
  return (
    <Page>
      {RemoteData.isFailure(plans) ? (
        <Wrapper centered marginVertical>
          <RemoteCommonError
            message={plans.error instanceof PelFunctionalError ? plans.error.userFriendlyMessage : undefined}
            onPress={reload}
          />
        </Wrapper>
      ) : RemoteData.isSuccess(plans) ? (
        <Plans data={plans.value} reload={reload} navigation={navigation} />
      ) : (
        <TransfersSkeletonLoader />
      )}
    </Page>
  );
});

/**
 * The bank can send an explanation in an answer that otherwise counts as a success.
 */
type PlansOrExplanation = PelListeComptes & { messageErreur?: string };

/** Returns a failure if the bank has sent an explanation instead of the plans. */
const refuseExplanation = (answer: RemoteData<PlansOrExplanation>): RemoteData<PelListeComptes> =>
  RemoteData.isSuccess(answer) && answer.value.messageErreur
    ? RemoteData.failure(new PelFunctionalError(answer.value.messageErreur))
    : answer;

/**
 * `data` is loaded here, so `Plans` deals with neither waiting nor failure.
 */
type PlansProps = { data: PelListeComptes; reload: () => void; navigation: Navigation };

const Plans = ({ data, reload, navigation }: PlansProps) => {
  // `useCallback` keeps the effect the same between renders. Without it, each render in focus
  // would track the screen again. `void` makes the callback return undefined, since a focus effect
  // may return only a cleanup function.
  useFocusEffect(useCallback(() => void AnalyticsService.trackScreen(Screens.PelTransfer), []));
  // A count of zero and a missing count both lead to the page without a plan. This comes before
  // the check of the sections, because an empty list there means an error.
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

/**
 * The message takes up the free height, which leaves the button below it.
 */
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
