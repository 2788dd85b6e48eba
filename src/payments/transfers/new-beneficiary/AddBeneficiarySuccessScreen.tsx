/*
 * Shows the confirmation if the route carries the personal information of the new beneficiary, and
 * `StartAnew` otherwise. The information comes from the route, so this screen reads no store
 * itself.
 */
import type { Navigation } from '@/shared/navigation/routes';
import type { PersonalsInfo } from '../services/beneficiaries';
import { CountriesFrame } from './CountriesFrame';
import { StartAnew } from './StartAnew';
import { SuccessAddBeneficiary } from './SuccessAddBeneficiary';

type Props = { route: { params?: { dataPersonalsInfo?: PersonalsInfo } }; navigation: Navigation };

/** Page that confirms the new beneficiary. */
export const AddBeneficiarySuccessScreen = ({ route, navigation }: Props) => {
  // Covers a route without parameters, which would otherwise throw here.
  const { dataPersonalsInfo } = route.params ?? {};
  return dataPersonalsInfo ? (
    <CountriesFrame>
      {(data) => <SuccessAddBeneficiary data={data} dataPersonalsInfo={dataPersonalsInfo} />}
    </CountriesFrame>
  ) : (
    <StartAnew navigation={navigation} />
  );
};
