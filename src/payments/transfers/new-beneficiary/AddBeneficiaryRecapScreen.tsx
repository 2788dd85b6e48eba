/*
 * Shows the recap if the route carries the personal information of the beneficiary, and
 * `StartAnew` otherwise. The countries come from `CountriesFrame`, not from the route.
 */
import type { Navigation } from '@/shared/navigation/routes';
import type { PersonalsInfo } from '../services/beneficiaries';
import { CountriesFrame } from './CountriesFrame';
import { RecapAddBeneficiary } from './RecapAddBeneficiary';
import { StartAnew } from './StartAnew';

type Props = { route: { params?: { dataPersonalsInfo?: PersonalsInfo } }; navigation: Navigation };

/** Third step: recap of the new beneficiary, which the customer signs. */
export const AddBeneficiaryRecapScreen = ({ route, navigation }: Props) => {
  // Without the empty object, a route that has no parameters would throw here instead of leading
  // to `StartAnew`.
  const { dataPersonalsInfo } = route.params ?? {};
  return dataPersonalsInfo ? (
    <CountriesFrame>
      {(data) => <RecapAddBeneficiary data={data} dataPersonalsInfo={dataPersonalsInfo} />}
    </CountriesFrame>
  ) : (
    <StartAnew navigation={navigation} />
  );
};
