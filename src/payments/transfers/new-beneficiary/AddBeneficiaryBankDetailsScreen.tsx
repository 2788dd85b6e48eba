import { BankDetailsForm } from './BankDetailsForm';
import { CountriesFrame } from './CountriesFrame';

/** Where the money would go. */
export const AddBeneficiaryBankDetailsScreen = () => (
  <CountriesFrame>{(data) => <BankDetailsForm data={data} />}</CountriesFrame>
);
