/*
 * Collects the beneficiary's name, a wording and, where needed, an address, has the store check
 * them together with the reference from the bank step, and opens the recap with the checked data.
 * The step form holds the texts and runs the submit, while the store holds the state of the check,
 * which drives the loading display. Arriving, editing a text and switching the address on or off
 * each call onGoToPersonalsData, so a check never outlives the input it was made for.
 */
import { useNavigation } from '@react-navigation/native';
import { FormInput, InfoBoxHorizontal, Paragraph, SwitchWithTitle, Title, Wrapper } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { AnalyticsService } from '@/shared/analytics';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useArrival } from '@/shared/presence/useArrival';
import { useIsAtStep } from '@/shared/presence/useIsAtStep';
import { useStores } from '@/shared/store/access';
import { useThirdPartyKeyboardCheck } from '../amount/useThirdPartyKeyboardCheck';
import { RequiredFields } from '../beneficiaries/RequiredFields';
import { validatePersonalsInfo, validatePersonalsInfoWithIsoAddressFields } from '../beneficiaries/schemas';
import { BeneficiaryWording } from '../beneficiaries/wording';
import { CardInformationVOP } from '../components/CardInformationVOP';
import { getAddBeneficiaryInformation } from '../components/payeeInformation';
import { showModalMessageVupri } from '../components/showModalMessageVupri';
import type { BankData, Countries } from '../services/beneficiaries';
import { AddBeneficiaryStep } from './AddBeneficiaryStep';
import { AddressFields } from './AddressFields';
import { abortEvents, addressValues, errorTracking, typeOfBeneficiary } from './tracking';
import { useStepForm } from './useStepForm';

/**
 * The keys double as the field names given to fieldProps and placeOf, and PersonalInfos is derived
 * from them, so a new field starts here. Each value is a string, which is why check can call trim
 * without testing for undefined.
 */
const noValues = {
  name: '',
  benefWording: '',
  trackNumber: '',
  address: '',
  zipCode: '',
  city: '',
  countrySubDivision: '',
  country: '',
};

type PersonalInfos = typeof noValues;

/**
 * Form for the name. It also asks for the address if the bank is outside the SEPA zone, or if the customer
 * wants to send other currencies.
 */
export const PersonalInfosForm = observer(({ data, bankData }: { data: Countries; bankData: BankData }) => {
  const { addBeneficiaryStore, tiersStore } = useStores();
  const navigation = useNavigation<Navigation>();
  const isAtStep = useIsAtStep();
  const { sepa, eligibleVi, bankCountryCode, refSiCheckDetailBank } = bankData;
  // Starts on for a bank outside the SEPA zone, where the switch isn't shown and the address
  // therefore can't be turned off. Within the zone it starts off. The argument counts on the first
  // render only, so a later change of sepa wouldn't alter it.
  const [hasAddress, setHasAddress] = useState(!sepa);
  useThirdPartyKeyboardCheck();

  // The callback stays the same function between renders as long as the store and sepa don't
  // change.
  useArrival(
    useCallback(() => {
      addBeneficiaryStore.onGoToPersonalsData();
      void AnalyticsService.trackScreen('VupriAddBeneficiaryPersonalInfos', typeOfBeneficiary(sepa));
    }, [addBeneficiaryStore, sepa]),
  );

  const check = async (typed: PersonalInfos) => {
    // The country field is prefilled with the bank's country, so it goes out only with the
    // address; otherwise a country that the customer never saw would be sent. A building number
    // typed as " 7 " goes out as "7".
    const outcome = await addBeneficiaryStore.checkPersonalsInfo({
      beneficiaryName: typed.name,
      refSiCheckDetailBank,
      adressCountryCode: hasAddress ? typed.country : undefined,
      adressLine: typed.address,
      city: typed.city,
      beneficiaryWording: typed.benefWording,
      buildingNumber: typed.trackNumber.trim(),
      countrySubDivision: typed.countrySubDivision.trim(),
      postalCode: typed.zipCode.trim(),
    });
    // The customer may have left the step while the check ran. Without this test, a late answer
    // would pull them on to the recap or show an error over another screen.
    if (!isAtStep()) {
      return;
    }
    // An outcome that is neither a success nor a failure leaves the customer on the form without a
    // message.
    if (RemoteData.isSuccess(outcome)) {
      navigation.navigate(Routes.VupriAddBeneficiaryRecap, { dataPersonalsInfo: outcome.value.donnees });
    } else if (RemoteData.isFailure(outcome)) {
      showModalMessageVupri(outcome.error, errorTracking('informations-personnelles'));
    }
  };

  // The schema follows hasAddress, so the ISO address rules apply only while the address fields
  // are on screen. The spread puts the bank's country over the empty one: a bank in "DE" starts
  // the address with "DE".
  const form = useStepForm({
    initialValues: { ...noValues, country: bankCountryCode },
    validationSchema: hasAddress ? validatePersonalsInfoWithIsoAddressFields : validatePersonalsInfo,
    // Drops the check under way, which is about the previous texts.
    onChange: addBeneficiaryStore.onGoToPersonalsData,
    onSubmit: (typed) => void check(typed),
  });
  const { fieldProps, placeOf } = form;

  // Switching the address changes which schema applies and whether a country is sent, so a check
  // already under way is outdated, just as after an edit.
  const toggleAddress = () => {
    addBeneficiaryStore.onGoToPersonalsData();
    setHasAddress(!hasAddress);
  };

  // The details are passed as a function, so the country is looked up from the form's values
  // whenever abortEvents calls it. The lookup gives undefined if no country has the chosen code.
  const events = abortEvents('InfoPerso', () => ({
    ...typeOfBeneficiary(sepa),
    ...addressValues(
      hasAddress,
      data.countries.find(({ code }) => code === form.values.country),
    ),
  }));

  // The switch needs both sepa and eligibleVi, but the address fields follow hasAddress alone, so
  // outside the SEPA zone they appear without a switch. Either of the two vopDisabled flags is
  // enough to replace the VOP card with the plain message.
  return (
    <AddBeneficiaryStep
      place={1}
      {...events}
      isLoading={RemoteData.isPending(addBeneficiaryStore.dataCheckPersonalsInfo)}
      scrollRef={form.scrollRef}
      onSubmit={form.submit}
    >
      <Wrapper kind="large">
        <Title kind="secondary">{BeneficiaryWording.PERSONAL_INFO_TITLE}</Title>
      </Wrapper>
      <Wrapper kind="large">
        {data.vopDisabled || tiersStore.vopDisabled ? (
          <InfoBoxHorizontal>
            <Paragraph>{BeneficiaryWording.PERSONAL_INFO_MESSAGE}</Paragraph>
          </InfoBoxHorizontal>
        ) : (
          <CardInformationVOP isBlue verticalInformation vopInformation={getAddBeneficiaryInformation()} />
        )}
      </Wrapper>
      <Wrapper kind="regular" {...placeOf('name')}>
        <FormInput
          required
          label={BeneficiaryWording.BENEFICIARY_NAME_LABEL}
          placeholder={BeneficiaryWording.BENEFICIARY_NAME_PLACEHOLDER}
          maxLength={70}
          {...fieldProps('name')}
        />
      </Wrapper>
      <Wrapper kind="large" {...placeOf('benefWording')}>
        <FormInput
          label={BeneficiaryWording.LABEL_BENEFICIARY}
          helper={BeneficiaryWording.LABEL_BENEFICIARY_HELPER}
          placeholder={BeneficiaryWording.LABEL_BENEFICIARY_PLACEHOLDER}
          {...fieldProps('benefWording')}
        />
      </Wrapper>
      {sepa && eligibleVi && (
        <Wrapper kind="regular">
          <Title kind="secondary">{BeneficiaryWording.OTHER_CURRENCY_TITLE}</Title>
          <SwitchWithTitle
            title={BeneficiaryWording.OTHER_CURRENCY_TOGGLE}
            isOn={hasAddress}
            onPress={toggleAddress}
            numberOfLines={0}
          />
        </Wrapper>
      )}
      {hasAddress && <AddressFields countries={data.countries} form={form} />}
      <RequiredFields />
    </AddBeneficiaryStep>
  );
});
