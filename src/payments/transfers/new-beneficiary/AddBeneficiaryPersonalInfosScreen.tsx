/*
 * Shows the form for the name and address if the route carries the bank data from the first step,
 * and `StartAnew` otherwise.
 */
import type { Navigation } from '@/shared/navigation/routes';
import type { BankData } from '../services/beneficiaries';
import { CountriesFrame } from './CountriesFrame';
import { PersonalInfosForm } from './PersonalInfosForm';
import { StartAnew } from './StartAnew';

type Props = { route: { params?: { bankData?: BankData } }; navigation: Navigation };

/** Second step: name and address of the new beneficiary. */
export const AddBeneficiaryPersonalInfosScreen = ({ route, navigation }: Props) => {
  // The screen can be opened without parameters. The empty object keeps the destructuring from
  // throwing then.
  const { bankData } = route.params ?? {};
  return bankData ? (
    <CountriesFrame>{(data) => <PersonalInfosForm data={data} bankData={bankData} />}</CountriesFrame>
  ) : (
    <StartAnew navigation={navigation} />
  );
};
