/*
 * Renders the inputs of an address from a table, followed by a picker for the country. Values,
 * errors and handlers come from the step's form through `fieldProps`, and `placeOf` gives the
 * props of the wrapper around each text input. The form thus keeps the state, and nothing is
 * stored here.
 */
import { FormInput, PickerSelect, Wrapper, type FormInputProps } from '@zq/components';
import { BeneficiaryWording } from '../beneficiaries/wording';
import type { Country } from '../services/beneficiaries';
import type { useStepForm } from './useStepForm';

type Field = 'trackNumber' | 'address' | 'zipCode' | 'city' | 'countrySubDivision';

type Props = {
  countries: readonly Country[];
  /** False if the customer may leave the address out. */
  isRequired?: boolean;
  /**
   * The form must hold a string for each address field and for the country. Only the two functions
   * used here are asked for.
   */
  form: Pick<ReturnType<typeof useStepForm<Record<Field | 'country', string>>>, 'fieldProps' | 'placeOf'>;
};

/**
 * The order of this table is the order on the screen. `required` counts only while the whole
 * address is required: with `isRequired` false, even the street and the city lose their mark.
 */
const fields: ({ field: Field } & Pick<
  FormInputProps,
  'label' | 'placeholder' | 'maxLength' | 'required'
>)[] = [
  {
    field: 'trackNumber',
    label: BeneficiaryWording.TRACK_NUMBER,
    placeholder: BeneficiaryWording.TRACK_NUMBER_PLACEHOLDER,
    maxLength: 16,
  },
  {
    field: 'address',
    label: BeneficiaryWording.STREET_NAME,
    placeholder: BeneficiaryWording.STREET_NAME_PLACEHOLDER,
    maxLength: 70,
    required: true,
  },
  {
    field: 'zipCode',
    label: `${BeneficiaryWording.ZIP_CODE}${BeneficiaryWording.RECOMMENDED}`,
    placeholder: BeneficiaryWording.ZIP_CODE_PLACEHOLDER,
    maxLength: 16,
  },
  {
    field: 'city',
    label: BeneficiaryWording.CITY_LABEL,
    placeholder: BeneficiaryWording.CITY_PLACEHOLDER,
    maxLength: 35,
    required: true,
  },
  {
    field: 'countrySubDivision',
    label: BeneficiaryWording.COUNTRY_SUB_DIVISION,
    placeholder: BeneficiaryWording.COUNTRY_SUB_DIVISION_PLACEHOLDER,
    maxLength: 35,
  },
];

const NO_COUNTRY = { label: 'Pays du bénéficiaire', value: '' };

/** Fields for the address of a beneficiary. */
export const AddressFields = ({ countries, isRequired = true, form: { fieldProps, placeOf } }: Props) => {
  // The picker names its change handler differently from the text inputs, so the props of the
  // country are taken apart instead of spread. Its message is passed on only while the field is
  // `invalid`.
  const { value, kind, errorMessage, onChangeText } = fieldProps('country');
  return (
    <>
      {fields.map(({ field, required, ...settings }) => (
        <Wrapper key={field} kind="regular" {...placeOf(field)}>
          <FormInput {...settings} required={required && isRequired} {...fieldProps(field)} />
        </Wrapper>
      ))}
      <Wrapper kind="regular">
        <PickerSelect
          required={isRequired}
          label={BeneficiaryWording.COUNTRY_ADDRESS_LABEL}
          items={countries.map(({ label, code }) => ({ label, value: code }))}
          placeholder={isRequired ? undefined : NO_COUNTRY}
          value={value}
          errorMessage={kind === 'invalid' ? errorMessage : undefined}
          onValueChange={onChangeText}
        />
      </Wrapper>
    </>
  );
};
