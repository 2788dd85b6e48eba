/*
 * Fills a form with the loaded beneficiary, validates it and passes the values to
 * `useEditBeneficiary`. The account format decides through a single flag which schema applies and
 * whether the address fields count as required, so the marks and the validation agree.
 * `useStepForm` holds the values, errors and touched fields, and the inputs are bound to it by
 * field name. The bank's data appear in disabled inputs that aren't bound to the form.
 */
import { Button, ButtonLabel, FormInput, Title, Wrapper } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { KeyboardLiftWrapper } from '@/payments/common/KeyboardLiftWrapper';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useStores } from '@/shared/store/access';
import { CardInformationVOP } from '../components/CardInformationVOP';
import { getUpdateBeneficiaryInformation } from '../components/payeeInformation';
import { AddressFields } from '../new-beneficiary/AddressFields';
import { useStepForm } from '../new-beneficiary/useStepForm';
import { isOutsideSepa } from '../rules/isOutsideSepa';
import type { EditableBeneficiary } from '../services/beneficiaries';
import { toFormValues } from './beneficiaryForm';
import { RequiredFields } from './RequiredFields';
import {
  validatePersonalsInfoWithIsoAddressFields,
  validatePersonalsInfoWithIsoAddressFieldsOptionals,
} from './schemas';
import { useEditBeneficiary } from './useEditBeneficiary';
import { BeneficiaryWording } from './wording';

/** Form for the name and the address of a beneficiary. The account can't be changed. */
export const FormEditBeneficiary = observer(({ data }: { data: EditableBeneficiary }) => {
  // Supplies only `vopDisabled`, which comes from the loaded list of beneficiaries. Without a
  // loaded list it is false, and the card about the check of names is shown.
  const { tiersStore } = useStores();
  const { beneficiary, countries } = data;
  // The hook gets the beneficiary as loaded, so the submit handler has to pass only the new
  // values.
  const [editBeneficiary, isLoading] = useEditBeneficiary(beneficiary);
  // Transfers outside the SEPA zone need an address.
  const isAddressRequired = isOutsideSepa(beneficiary.accountFormat);

  // For the format `H`, which is outside the SEPA zone, the schema with a required address
  // applies. For `S`, it is the one with optional address fields.
  const form = useStepForm({
    initialValues: toFormValues(beneficiary),
    initialKind: 'valid',
    validationSchema: isAddressRequired
      ? validatePersonalsInfoWithIsoAddressFields
      : validatePersonalsInfoWithIsoAddressFieldsOptionals,
    // Tracks the click here and not in the button, so it counts only when the form hands over its
    // values. Nothing waits for the returned promise, because `isLoading` already shows the
    // progress on the button.
    onSubmit: (values) => {
      trackClickHere('ActionEditBeneficiary', { action: 'valider' });
      void editBeneficiary(values);
    },
  });
  // With an error for `name` and nothing touched, the button stays enabled. Once `name` counts as
  // touched, the same error disables it, until a correction removes `name` from `errors`.
  const { errors, touched, fieldProps, placeOf } = form;
  // Disables the button only for mistakes that are shown. A press shows those in untouched fields.
  const isRefused = Object.keys(errors).some((field) => touched[field as keyof typeof touched]);

  // The button comes after `KeyboardLiftWrapper` and not inside it, so it doesn't scroll away with
  // the fields.
  return (
    <>
      <KeyboardLiftWrapper scrollRef={form.scrollRef}>
        <Wrapper marginVertical>
          <Title kind="secondary">{BeneficiaryWording.PERSONAL_INFO_TITLE}</Title>
        </Wrapper>
        <Wrapper kind="regular">
          <Title kind="semi">{BeneficiaryWording.IDENTITY_OF_THE_BENEFICIARY}</Title>
        </Wrapper>
        {!tiersStore.vopDisabled && (
          <Wrapper kind="regular">
            <CardInformationVOP
              isBlue
              verticalInformation
              vopInformation={getUpdateBeneficiaryInformation()}
            />
          </Wrapper>
        )}
        <Wrapper kind="regular" {...placeOf('name')}>
          <FormInput
            required
            label={BeneficiaryWording.BENEFICIARY_NAME_LABEL}
            placeholder={BeneficiaryWording.BENEFICIARY_NAME_PLACEHOLDER}
            maxLength={70}
            autoCapitalize="words"
            {...fieldProps('name')}
          />
        </Wrapper>
        <Wrapper kind="regular" {...placeOf('benefWording')}>
          <FormInput
            label={BeneficiaryWording.LABEL_BENEFICIARY}
            placeholder={BeneficiaryWording.LABEL_BENEFICIARY_PLACEHOLDER}
            maxLength={24}
            autoCapitalize="words"
            {...fieldProps('benefWording')}
          />
        </Wrapper>
        <Wrapper marginVertical>
          <Title kind="semi">{BeneficiaryWording.BENEFICIARY_ADDRESS}</Title>
        </Wrapper>
        <AddressFields countries={countries} form={form} isRequired={isAddressRequired} />
        <Wrapper marginVertical>
          <Title kind="secondary">{BeneficiaryWording.DATA_BANK_TITLE}</Title>
        </Wrapper>
        <Fixed label={BeneficiaryWording.BANK_NAME_LABEL} value={beneficiary.nomBanque} />
        <Fixed label={BeneficiaryWording.BENEFICIARY_IBAN_BBAN} value={beneficiary.codeAccount} />
        <Fixed label={BeneficiaryWording.BENEFICIARY_BIC_LABEL} value={beneficiary.bic} />
        <RequiredFields />
      </KeyboardLiftWrapper>
      <Wrapper centered marginVertical>
        <Button accessibilityLabel="Valider" disabled={isRefused} loading={isLoading} onPress={form.submit}>
          <ButtonLabel>Valider</ButtonLabel>
        </Button>
      </Wrapper>
    </>
  );
});

/**
 * Null and undefined become an empty text, so a beneficiary without a BIC still gets the labelled
 * field, only empty.
 */
const Fixed = ({ label, value }: { label: string; value?: string | null }) => (
  <Wrapper kind="regular">
    <FormInput kind="disabled" label={label} value={value ?? ''} />
  </Wrapper>
);
