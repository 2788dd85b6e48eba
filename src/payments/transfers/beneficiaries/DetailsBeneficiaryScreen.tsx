/*
 * Loads the beneficiary named by the route and passes them to `DetailsBeneficiary`, while
 * `RemoteContent` deals with the states in which there are no details yet. The toast stands
 * outside the loaded content, so a failed deletion is reported in those states, too. It gets no
 * `confirms` and therefore keeps silent about a success.
 */
import { RemoteContent } from '@zq/components';
import { useFocusDataStore } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { TransfersSkeletonLoader } from '@/payments/common/skeletons';
import type { RouteName } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { BeneficiaryDeletionToast } from './BeneficiaryDeletionToast';
import { DetailsBeneficiary } from './DetailsBeneficiary';

type Parameters = {
  /** The beneficiary’s identifier or account number, whichever the caller knows. */
  codeAccount: string;
  codeRib: string;
  previousRoute?: RouteName;
};

export const DetailsBeneficiaryScreen = ({ route }: { route: { params: Parameters } }) => (
  // The open screen can get another beneficiary. The key then replaces the whole content.
  <Details key={route.params.codeAccount} {...route.params} />
);

const Details = observer(({ codeAccount, previousRoute }: Parameters) => {
  const { detailsBeneficiaryVupriDataStore } = useStores();
  // The list starts a request with this same query when a row is pressed. A change to its form has
  // to be made in both places.
  const [details, reload] = useFocusDataStore(
    detailsBeneficiaryVupriDataStore,
    ({ donnees }) => donnees.beneficiary,
    { an200_codeAccount: codeAccount },
  );
  return (
    <>
      <RemoteContent data={details} reload={reload} Loading={TransfersSkeletonLoader}>
        {(beneficiary) => (
          <DetailsBeneficiary
            beneficiary={beneficiary}
            codeAccount={codeAccount}
            previousRoute={previousRoute}
          />
        )}
      </RemoteContent>
      <BeneficiaryDeletionToast />
    </>
  );
});
