/*
 * Shows the form for editing a beneficiary and passes the result to `useEditBeneficiary`. The
 * beneficiary's account format decides whether an address is required, and that choice selects the
 * validation schema as well as the marks on the fields, so the two have to change together. On
 * submit the hook gets the values from before and after the edit along with the account code, and
 * its `isLoading` comes back to the button.
 */
import {
  Button,
  ButtonLabel,
  FormInput,
  PickerSelect,
  Title,
  Wrapper,
  useForm,
  type FormInputProps,
} from '@zq/components';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { trackClickHere } from '@/accounts/trackClickHere';
import { useStores } from '@/store/access';
import { CardInformationVOP } from '../components/CardInformationVOP';
import { KeyboardLiftWrapper } from '../pel/KeyboardLiftWrapper';
import { getUpdateBeneficiaryInformation } from '../components/payeeInformation';
import type { EditableBeneficiary } from '../services/beneficiaries';
import { initialStatus, toFormValues, type BeneficiaryForm } from './beneficiaryForm';
import { RequiredFields } from './RequiredFields';
import {
  validatePersonalsInfoWithIsoAddressFields,
  validatePersonalsInfoWithIsoAddressFieldsOptionals,
} from './schemas';
import { useEditBeneficiary } from './useEditBeneficiary';
import { BeneficiaryWording as Wording } from './wording';

/** The customer changes how a beneficiary is called and where they live; the account stays as it is. */
export const FormEditBeneficiary = observer(({ data }: { data: EditableBeneficiary }) => {
  const { tiersStore } = useStores();
  const { beneficiary, countries } = data;
  const { isLoading, editBeneficiary } = useEditBeneficiary();
  // Banks outside of the SEPA zone want to know where the money goes.
  const isAddressRequired = beneficiary.accountFormat === 'H';
  // Serves twice: as the start of the form and, on submit, as `former`. It is derived from
  // `beneficiary` and not from the form, so typing does not change it.
  const initialValues = toFormValues(beneficiary);

  const form = useForm<BeneficiaryForm>({
    initialValues,
    initialStatus,
    validationSchema: isAddressRequired
      ? validatePersonalsInfoWithIsoAddressFields
      : validatePersonalsInfoWithIsoAddressFieldsOptionals,
    // The click is tracked before the request starts, so it counts whatever the outcome.
    // `codeAccount` comes from the loaded beneficiary and not from a field, so nothing typed can
    // point the change at another account. The promise is not waited for here; progress shows
    // through `isLoading`.
    onSubmit: (values) => {
      trackClickHere('ActionEditBeneficiary', { action: 'valider' });
      void editBeneficiary({
        codeAccount: beneficiary.codeAccount,
        former: initialValues,
        current: values,
      });
    },
  });

  // A press shows what is wrong with fields that were left alone.
  const hasVisibleError = Object.keys(form.errors).some(
    (name) => form.touched[name as keyof BeneficiaryForm],
  );

  // Ties an input to its entry in the form by name. It is called as a function and not used as a
  // component: a component defined inside the render would be a new type each time, and React
  // would remount the input and lose the focus at each keystroke. `props` is spread last, so a
  // caller can override what is set here. A missing value becomes an empty string, which keeps the
  // input controlled.
  const field = (name: keyof BeneficiaryForm, label: string, props?: FormInputProps) => (
    <View>
      <FormInput
        label={label}
        kind={form.kind[name]}
        value={form.values[name] ?? ''}
        errorMessage={form.errors[name]}
        onChangeText={form.handleChange(name)}
        onFocus={form.handleFocus(name)}
        onBlur={form.handleBlur(name)}
        {...props}
      />
    </View>
  );

  // With the account format `H`, street, city and country are marked as required, while the
  // postcode is only recommended; with other formats all of them are optional. The country picker
  // gets its empty entry only when the country is optional. It has no `kind`, so its error is held
  // back here until the form calls the field invalid, whereas `FormInput` gets the kind and the
  // message together. The button is disabled only by errors in touched fields: an untouched
  // required field that is empty leaves it active.
  return (
    <>
      <KeyboardLiftWrapper>
        <View style={styles.fields}>
          <Title kind="secondary">{Wording.PERSONAL_INFO_TITLE}</Title>
          <Title kind="semi">{Wording.IDENTITY_OF_THE_BENEFICIARY}</Title>
          {!tiersStore.vopDisabled && (
            <CardInformationVOP
              isBlue
              verticalInformation
              vopInformation={getUpdateBeneficiaryInformation()}
            />
          )}
          {field('name', Wording.BENEFICIARY_NAME_LABEL, {
            placeholder: Wording.BENEFICIARY_NAME_PLACEHOLDER,
            maxLength: 70,
            autoCapitalize: 'words',
            required: true,
          })}
          {field('benefWording', Wording.LABEL_BENEFICIARY, {
            placeholder: Wording.LABEL_BENEFICIARY_PLACEHOLDER,
            maxLength: 24,
            autoCapitalize: 'words',
          })}
          <Title kind="semi">{Wording.BENEFICIARY_ADDRESS}</Title>
          {field('trackNumber', Wording.TRACK_NUMBER, {
            placeholder: Wording.TRACK_NUMBER_PLACEHOLDER,
            maxLength: 16,
          })}
          {field('address', Wording.STREET_NAME, {
            placeholder: Wording.STREET_NAME_PLACEHOLDER,
            maxLength: 70,
            required: isAddressRequired,
          })}
          {field('zipCode', `${Wording.ZIP_CODE}${Wording.RECOMMENDED}`, {
            placeholder: Wording.ZIP_CODE_PLACEHOLDER,
            maxLength: 16,
          })}
          {field('city', Wording.CITY_LABEL, {
            placeholder: Wording.CITY_PLACEHOLDER,
            maxLength: 35,
            required: isAddressRequired,
          })}
          {field('countrySubDivision', Wording.COUNTRY_SUB_DIVISION, {
            placeholder: Wording.COUNTRY_SUB_DIVISION_PLACEHOLDER,
            maxLength: 35,
          })}
          <View>
            <PickerSelect
              label={Wording.COUNTRY_ADDRESS_LABEL}
              required={isAddressRequired}
              items={countries.map(({ label, code }) => ({ label, value: code }))}
              placeholder={isAddressRequired ? undefined : { label: 'Pays du bénéficiaire', value: '' }}
              value={form.values.country}
              onValueChange={form.handleChange('country')}
              errorMessage={form.kind.country === 'invalid' ? form.errors.country : undefined}
            />
          </View>
          <Title kind="secondary">{Wording.DATA_BANK_TITLE}</Title>
          {field('bankName', Wording.BANK_NAME_LABEL)}
          {field('iban', Wording.BENEFICIARY_IBAN_BBAN)}
          {field('bic', Wording.BENEFICIARY_BIC_LABEL)}
          <RequiredFields />
        </View>
      </KeyboardLiftWrapper>
      <Wrapper centered marginVertical>
        <Button
          accessibilityLabel="Valider"
          disabled={hasVisibleError}
          loading={isLoading}
          onPress={form.handleSubmit}
        >
          <ButtonLabel>Valider</ButtonLabel>
        </Button>
      </Wrapper>
    </>
  );
});

/**
 * `gap` applies between direct children, so titles and fields need no margins of their own.
 */
const styles = StyleSheet.create({ fields: { gap: 16, paddingVertical: 16 } });
