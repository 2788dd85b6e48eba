/*
 * Shows the customer one transfer to check, lets them change or abandon it, and starts its
 * signature. The data comes from the shared `vupriStore`: arriving starts the check, whose result
 * then feeds the payee notice, the need to attest and the state of the buttons. Local state holds
 * just the customer's tick. Changes leave through `edit`, which pushes a step over the recap,
 * while the final press goes through `validate`, which deals with a missing schedule before any
 * signature.
 */
import {
  Button,
  ButtonLabel,
  Icon,
  MessageInfo,
  Page,
  StyledReverseScrollView,
  Tile,
  TitleWithLine,
  Wrapper,
  useEnlargement,
} from '@zq/components';
import { when } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SignatureModal } from '@/security/signature/SignatureModal';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import type { Navigation } from '@/shared/navigation/routes';
import { useArrival } from '@/shared/presence/useArrival';
import { useStores } from '@/shared/store/access';
import { CardInformationVOP } from '../components/CardInformationVOP';
import { getInformationVop } from '../components/payeeInformation';
import { useOngoingTransfer } from '../components/useOngoingTransfer';
import { AccountRoleInTransfer } from '../rules/types';
import { CardRecapCompte } from './CardRecapCompte';
import { CardRecapDestination } from './CardRecapDestination';
import { editEmitter, type Edit } from './recapRows';
import { recapValues } from './recapValues';
import { useAbandon } from './useAbandon';

/** Recap of the transfer, which the customer checks and signs. */
export const ConfirmationScreen = observer(({ navigation }: { navigation: Navigation }) => {
  const { vupriStore } = useStores();
  // Held here and not in the store, so a recap that mounts anew starts unticked.
  const [regulationIsValidate, setRegulationIsValidate] = useState(false);
  const abandon = useAbandon();
  useOngoingTransfer(!vupriStore.debitDate);

  // `when` calls its effect at once if nothing is being submitted, otherwise as soon as
  // `isSubmitting` turns false, and then stops watching. `useCallback` keeps the function the same
  // while the store is the same, so the renders that the check itself causes don't hand
  // `useArrival` a new one.
  useArrival(
    useCallback(() => {
      // No check can run while an order from an earlier recap is on its way, so this one waits.
      const stopWaiting = when(
        () => !vupriStore.isSubmitting,
        () => void vupriStore.fetchCheckVuPri(),
      );
      // Disposing of the `when` keeps a check from starting after the customer has left. It can't
      // reach a check that has already started, so the store is told as well.
      return () => {
        stopWaiting();
        vupriStore.dropLateCheck();
      };
    }, [vupriStore]),
  );

  const { compteEmetteur, dataFetchCheckVuPri: checked, isLoadingCheckVuPri, isSubmitting } = vupriStore;
  if (!vupriStore.debitDate) {
    return null;
  }
  // Covers both the check and the order, and holds back the two buttons. The emitter's card gets
  // `isSubmitting` alone, so a running check doesn't lock it.
  const isBusy = isLoadingCheckVuPri || isSubmitting;
  const word = { minWidth: WORD * useEnlargement() };
  // With `topClever` set, validation stays disabled until the box is ticked, and unticking
  // disables it again. Before a result has arrived this is false.
  const hasToAttest = !!checked?.topClever && !regulationIsValidate;
  const verification = checked?.compteBeneficiaire?.verificationOfPayee;
  // The destination card and the notice below it share this value, so `vopDisabled` removes the
  // result from both at once.
  const vopInformation =
    verification && !vupriStore.vopDisabled ? getInformationVop(verification) : undefined;

  const track = (click: Parameters<typeof trackClickHere>[0], action: string) =>
    trackClickHere(click, { action, ...recapValues(vupriStore) });

  /** Opens a step above the recap, to which the customer then returns. */
  const edit = ({ action, route }: Edit) => {
    // `push` adds a screen at each call, so a quick second tap would open the step twice. Once the
    // first push has taken the focus, further taps are ignored and not tracked.
    if (navigation.isFocused()) {
      track('VupriActionOnRecap', action);
      navigation.push(route);
    }
  };

  const validate = () => {
    track('VupriActionOnRecap', 'valider');
    // The press is tracked before this choice, so it counts even when it leads to a missing step
    // instead of the signature.
    if (vupriStore.isScheduleMissing) {
      vupriStore.openNextStep(navigation.push);
    } else {
      void vupriStore.startSignTransfer();
    }
  };

  return (
    <Page>
      <StyledReverseScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Wrapper kind="large">
          <TitleWithLine accessibilityLabel="Recapitulatif">Récapitulatif</TitleWithLine>
        </Wrapper>
        <Tile innerStyle={styles.tile}>
          <CardRecapCompte
            data={compteEmetteur}
            accountRole={AccountRoleInTransfer.TRANSMITTER}
            isLocked={isSubmitting}
            onPress={() => edit(editEmitter)}
          />
        </Tile>
        <Icon name="ico_virement_arrow_down" size={24} style={styles.arrow} />
        <Tile innerStyle={styles.tile}>
          <CardRecapDestination
            regulationIsValidate={regulationIsValidate}
            onPressCheckRegulation={() => setRegulationIsValidate((isValidate) => !isValidate)}
            onEdit={edit}
            vopInformation={vopInformation}
          />
        </Tile>
        <View style={styles.notices}>
          {vopInformation && (
            <CardInformationVOP
              vopInformation={vopInformation}
              onTrackAction={(action, isInDialog) =>
                track(isInDialog ? 'VupriActionVopOnPopin' : 'VupriActionVopOnRecap', action)
              }
              onTrackPage={() =>
                void AnalyticsService.trackScreen(Screens.OnShowPopinInformationVop, recapValues(vupriStore))
              }
            />
          )}
          <MessageInfo
            icon="ico-warning"
            title="Vigilance Fraude"
            text="Si vous n'êtes pas à l'initiative de cette opération, cliquez sur Annuler."
          />
        </View>
        <View style={styles.buttons}>
          <View style={[styles.abandon, word]}>
            <Button
              kind="dark-outline"
              stretch
              accessibilityLabel="Annuler"
              disabled={isBusy}
              onPress={abandon}
            >
              <ButtonLabel>Annuler</ButtonLabel>
            </Button>
          </View>
          <View style={[styles.validate, word]}>
            <Button
              stretch
              accessibilityLabel="Valider le virement"
              loading={isBusy}
              loadingSize="large"
              disabled={hasToAttest || !!vupriStore.error || !!vupriStore.errorCheckVuPri}
              onPress={validate}
            >
              <ButtonLabel>Valider le virement</ButtonLabel>
            </Button>
          </View>
        </View>
      </StyledReverseScrollView>
      <SignatureModal />
    </Page>
  );
});

/** Width of the longest word with its margins. Enlarged buttons that would break it stand below each other. */
const WORD = 76;

/**
 * `flex` shares a row 1 to 2, and the `minWidth` from `WORD` decides when it wraps. In a row 328
 * wide, an enlargement of 1 needs 76 + 12 + 76 = 164 and fits, while 2.5 needs 190 + 12 + 190 =
 * 392, so the buttons stack.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 32 },
  tile: { flexDirection: 'column' },
  arrow: { alignSelf: 'center', marginVertical: 12 },
  notices: { gap: 16, marginVertical: 24 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  abandon: { flex: 1 },
  validate: { flex: 2 },
});
