import { BankDetailsForm } from './BankDetailsForm';
import { CountriesFrame } from './CountriesFrame';

/** First step: bank details of the new beneficiary. */
export const AddBeneficiaryBankDetailsScreen = () => (
  <CountriesFrame>{(data) => <BankDetailsForm data={data} />}</CountriesFrame>
);
