import { useNavigation } from '@react-navigation/native';
import { FormInput, PickerSelect, Title, Wrapper } from '@zq/components';
import { RemoteData, toPlainSpaces, withoutBlanks } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { hasReason } from '@/payments/common/errors';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useArrival } from '@/shared/presence/useArrival';
import { useIsAtStep } from '@/shared/presence/useIsAtStep';
import { useStores } from '@/shared/store/access';
import { RequiredFields } from '../beneficiaries/RequiredFields';
import { validateBankData } from '../beneficiaries/schemas';
import { BeneficiaryWording, formatNumberAccount } from '../beneficiaries/wording';
import { showModalMessageVupri } from '../components/showModalMessageVupri';
import { formatIBAN } from '../rules/iban';
import type { Countries } from '../services/beneficiaries';
import { ibanHelper, isAccountNumberWhole, numberAccountPlaceHolderHelper } from './accountNumber';
import { AddBeneficiaryStep } from './AddBeneficiaryStep';
import { abortEvents, errorTracking } from './tracking';
import { useStepForm } from './useStepForm';

const events = abortEvents('BankData');

/** Form for the account number. It also asks for the BIC if the bank can't be identified without it. */
export const BankDetailsForm = observer(({ data: { countries } }: { data: Countries }) => {
  const { addBeneficiaryStore } = useStores();
  const navigation = useNavigation<Navigation>();
  const isAtStep = useIsAtStep();
  const [bankCountry, setBankCountry] = useState('FR');
  const [isBicWanted, setIsBicWanted] = useState(false);
  const country = countries.find(({ code }) => code === bankCountry);

  useArrival(useCallback(() => addBeneficiaryStore.onGoToBankData(), [addBeneficiaryStore]));

  const check = async (iban: string, bic: string) => {
    const outcome = await addBeneficiaryStore.checkBankData(iban, bic);
    if (!isAtStep()) {
      return;
    }
    if (RemoteData.isSuccess(outcome)) {
      navigation.navigate(Routes.VupriAddBeneficiaryPersonalInfos, { bankData: outcome.value.donnees });
    } else if (RemoteData.isFailure(outcome)) {
      if (hasReason(outcome.error, 'err_funct_226')) {
        setIsBicWanted(true);
      }
      showModalMessageVupri(outcome.error, errorTracking('coordonnees-bancaires'));
    }
  };

  const form = useStepForm({
    initialValues: { iban: '', bic: '' },
    validationSchema: validateBankData,
    // Drops the check under way, which is about the previous account number.
    onChange: addBeneficiaryStore.onGoToBankData,
    onSubmit: ({ iban, bic }) => void check(iban, bic),
  });

  const account = useFieldWithBlanks(form.fieldProps('iban'));
  const leaveAccountNumber = () => {
    account.onBlur();
    form.updateField('iban', (typed) => formatIBAN(withoutBlanks(typed)));
  };
  const bic = useFieldWithBlanks(form.fieldProps('bic'));
  const [isBicSelected, setIsBicSelected] = useState(false);

  const typedAccount = withoutBlanks(form.values.iban);
  useEffect(() => {
    addBeneficiaryStore.typedAccount = typedAccount;
  }, [addBeneficiaryStore, typedAccount]);

  const chooseCountry = (code: string) => {
    setBankCountry(code);
    // A wrong BIC keeps the form from being sent, so its field must stay visible.
    setIsBicWanted(!!form.errors.bic);
  };

  return (
    <AddBeneficiaryStep
      place={0}
      {...events}
      isLoading={RemoteData.isPending(addBeneficiaryStore.dataCheckBankDetail)}
      scrollRef={form.scrollRef}
      onSubmit={form.submit}
    >
      <Wrapper kind="large">
        <Title kind="secondary">{BeneficiaryWording.DATA_BANK_TITLE}</Title>
      </Wrapper>
      <Wrapper kind="regular">
        <PickerSelect
          label={BeneficiaryWording.COUNTRY_OF_BANK_BENEFICIARY}
          items={countries.map(({ label, code }) => ({ label, value: code }))}
          value={bankCountry}
          onValueChange={chooseCountry}
        />
      </Wrapper>
      <Wrapper kind="regular" {...form.placeOf('iban')}>
        <FormInput
          required
          label={
            country?.isSepa ? BeneficiaryWording.BENEFICIARY_IBAN : BeneficiaryWording.BENEFICIARY_IBAN_BBAN
          }
          helper={country && ibanHelper(country.code, country.lengthIban, country.isSepa)}
          placeholder={formatNumberAccount(numberAccountPlaceHolderHelper(country))}
          autoCapitalize="characters"
          // Shows no tick on a number that the bank has refused, until the customer types another one.
          enableValidStatusIcon={
            !RemoteData.isFailure(addBeneficiaryStore.dataCheckBankDetail) &&
            isAccountNumberWhole(form.values.iban, country)
          }
          {...account}
          onBlur={leaveAccountNumber}
        />
      </Wrapper>
      {(isBicWanted || country?.bicMandatory) && (
        <Wrapper kind="regular" {...form.placeOf('bic')}>
          <FormInput
            label={BeneficiaryWording.BENEFICIARY_BIC_LABEL}
            helper={BeneficiaryWording.BIC_HELPER}
            placeholder={BeneficiaryWording.BIC_PLACEHOLDER}
            autoCapitalize="characters"
            {...bic}
            // The phone counts blanks, too, and would cut the end of a copied "BQEX TN TT 123". So it only keeps
            // further characters out of a complete BIC, and not what replaces a selected part of it.
            maxLength={form.values.bic.length < BIC_LENGTH || isBicSelected ? undefined : bic.value.length}
            onSelectionChange={({ nativeEvent: { selection } }) =>
              setIsBicSelected(selection.start !== selection.end)
            }
            onChangeText={(text) => bic.onChangeText(cutToBic(text))}
          />
        </Wrapper>
      )}
      <RequiredFields />
    </AddBeneficiaryStep>
  );
});

type FieldProps = ReturnType<ReturnType<typeof useStepForm>['fieldProps']>;

/**
 * Returns the props of a field that keeps typed blanks until the customer leaves it, although its value in the form
 * has none. If the blanks disappeared at once, the cursor would move, and the next digit would land elsewhere.
 */
const useFieldWithBlanks = ({ value, onChangeText, onBlur, ...props }: FieldProps) => {
  const [typed, setTyped] = useState<string>();
  return {
    ...props,
    value: typed ?? value,
    onChangeText: (text: string) => {
      setTyped(text);
      onChangeText(withoutBlanks(text));
    },
    onBlur: () => {
      onBlur();
      setTyped(undefined);
    },
  };
};

const BIC_LENGTH = 11;
/** Removes what follows the eleventh character of a BIC, not counting blanks. */
const cutToBic = (text: string) => toPlainSpaces(text).replace(/^((\s*\S){11}).*$/, '$1');
