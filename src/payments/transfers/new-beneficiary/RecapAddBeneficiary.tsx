/*
 * Shows the checked data in two sections, each with an edit button that leads back to its step,
 * and sends the addition when the customer submits. The submit has the store generate a token from
 * the reference of the check, turns the result into an Either and hands it to followOrder, with
 * callbacks that open the success page, close the steps or explain an error. Screen and click
 * tracking depend on the bank's country being found in the list.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { LabeledText, LineSeparator, MessageInfo, Title, Wrapper } from '@zq/components';
import { Either, RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { Fragment, useCallback } from 'react';
import { followOrder } from '@/payments/common/followOrder';
import { openInTransfers, type StackNavigation } from '@/payments/common/navigation';
import { SignatureModal } from '@/security/signature/SignatureModal';
import { AnalyticsService, type ClickKey } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { isAtStep } from '@/shared/presence/useIsAtStep';
import { useStores } from '@/shared/store/access';
import { BeneficiaryWording } from '../beneficiaries/wording';
import { EditCard } from '../components/EditCard';
import { showModalMessageVupri } from '../components/showModalMessageVupri';
import type { Countries, PersonalsInfo } from '../services/beneficiaries';
import { AddBeneficiaryStep } from './AddBeneficiaryStep';
import { closeSteps, forgetSteps, openSuccess } from './leaveSteps';
import { bankRows, personalRows, type RecapRow } from './recapSections';
import { abortEvents, errorTracking } from './tracking';
import { useBeneficiaryCountries } from './useBeneficiaryCountries';

type Props = { data: Countries; dataPersonalsInfo: PersonalsInfo };

/** Shows the new beneficiary as the bank has checked them. The customer then signs the addition. */
export const RecapAddBeneficiary = observer(({ data, dataPersonalsInfo }: Props) => {
  const { addBeneficiaryStore } = useStores();
  const navigation = useNavigation<Navigation & StackNavigation>();
  const { bankCountry, addressCountry, values } = useBeneficiaryCountries(data, dataPersonalsInfo);
  const { typeBeneficiaire } = values;

  // Runs when the screen gains focus, and again if the callback changes while it has focus, so the
  // screen is still tracked if the country becomes known later. It relies on values staying the
  // same object between renders; a new object each time would track the screen again on every
  // render.
  useFocusEffect(
    useCallback(() => {
      if (bankCountry) {
        void AnalyticsService.trackScreen('VupriAddBeneficiaryRecap', values);
      }
    }, [bankCountry, values]),
  );

  const trackClick = (click: ClickKey) => {
    if (bankCountry) {
      trackClickHere(click, { typeBeneficiaire });
    }
  };

  // The form for the name opened this recap, so going back one screen leads to it.
  const editPersonalsInfo = () => {
    trackClick('EditPersonalsInfoFromRecap');
    navigation.goBack();
    addBeneficiaryStore.onGoToPersonalsData();
  };

  // The bank step lies further back than the previous screen, so it is opened by its route and not
  // with goBack.
  const editBankData = () => {
    trackClick('EditBankDataFromRecap');
    addBeneficiaryStore.onGoToBankData();
    openInTransfers(Routes.VupriAddBeneficiaryBankDetails);
  };

  const add = async () => {
    // The store needs this reference to generate the token. If it is missing or empty, the method
    // ends before the click is tracked or anything is sent.
    const { refSiCheckPersonalData } = dataPersonalsInfo;
    if (!refSiCheckPersonalData) {
      return;
    }
    trackClick('AddingBenef');
    // Kept from before the wait, so that isHeld can tell whether the store still holds the same
    // account when the answer comes.
    const { typedAccount } = addBeneficiaryStore;
    const saved = await addBeneficiaryStore.generateTokenBenef(refSiCheckPersonalData);
    // A failure becomes a left and a success a right. Any other state becomes undefined, which
    // tells followOrder that there is neither a value nor an error.
    const outcome = RemoteData.isFailure(saved)
      ? Either.left(saved.error)
      : RemoteData.isSuccess(saved)
        ? Either.right(saved.value)
        : undefined;
    const explain = (error: Error) => showModalMessageVupri(error, errorTracking('recapitulatif'));
    followOrder(outcome, {
      name: `Votre bénéficiaire ${dataPersonalsInfo.beneficiaryName}`,
      participle: 'ajouté',
      list: 'la liste de vos bénéficiaires',
      // Looks up the step by its route at the moment followOrder asks, not when the order was
      // sent.
      isAtStep: () => isAtStep(Routes.VupriAddBeneficiaryRecap),
      isHeld: () => addBeneficiaryStore.typedAccount === typedAccount,
      done: () => openSuccess(navigation, dataPersonalsInfo),
      refused: explain,
      // A refusal only shows its message, so this callback leaves the steps open for a correction.
      // Here the steps are first replaced with the list, so the same recap can't be submitted
      // again, and the message comes after that.
      unanswered: (error) => {
        closeSteps(navigation);
        explain(error);
      },
      forget: () => forgetSteps(navigation),
    });
  };

  return (
    <>
      <AddBeneficiaryStep
        place={2}
        {...(bankCountry ? abortEvents('Recap', () => values) : NO_EVENTS)}
        submitButtonLabel={BeneficiaryWording.ADD_BENEF_BUTTON}
        isLoading={addBeneficiaryStore.gettingToken}
        onSubmit={() => void add()}
      >
        <Section
          title={BeneficiaryWording.PERSONAL_INFO_TITLE}
          rows={personalRows(dataPersonalsInfo, addressCountry)}
          editLabel="Modifier les informations personnelles"
          onEdit={editPersonalsInfo}
        />
        <Section
          title={BeneficiaryWording.DATA_BANK_TITLE}
          rows={bankRows(dataPersonalsInfo, bankCountry)}
          editLabel="Modifier les coordonnées bancaires"
          onEdit={editBankData}
        />
        <MessageInfo
          icon="ico-warning"
          title={BeneficiaryWording.ADD_BENEFICIARY_FRAUD_VIGILANCE_TITLE}
          text={BeneficiaryWording.ADD_BENEFICIARY_FRAUD_VIGILANCE_DESCRIPTION}
        />
      </AddBeneficiaryStep>
      <SignatureModal />
    </>
  );
});

type SectionProps = { title: string; rows: RecapRow[]; editLabel: string; onEdit: () => void };

/**
 * The row titles serve as React keys, so they must differ within a section. The line comes before
 * each row but the first: three rows give two lines, and a single row gives none.
 */
const Section = ({ title, rows, editLabel, onEdit }: SectionProps) => (
  <Wrapper kind="large">
    <EditCard editAccessibilityLabel={editLabel} onEditPress={onEdit}>
      <Title kind="secondary">{title}</Title>
    </EditCard>
    {rows.map((row, index) => (
      <Fragment key={row.title}>
        {index > 0 && <LineSeparator />}
        <LabeledText label={row.title} text={row.result} />
      </Fragment>
    ))}
  </Wrapper>
);

/**
 * These constants stand below the component that uses them. That works because they are read when
 * it renders, after the whole module has run.
 */
const nothing = () => {};

/** Handlers that report nothing. They are used if the country of the beneficiary's bank is unknown. */
const NO_EVENTS = {
  onClickAborting: nothing,
  onShowPopinAbort: nothing,
  onConfirmAborting: nothing,
  onCancelAborting: nothing,
};
