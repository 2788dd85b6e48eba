/*
 * Loads the editable data of the beneficiary named by the route and hands them to the form.
 * `SignatureModal` stands beside the loaded content, so it stays mounted while that content
 * switches between placeholder and form.
 */
import { Page, RemoteContent } from '@zq/components';
import { useFocusDataStore } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { TransfersSkeletonLoader } from '@/payments/common/skeletons';
import { useIsWaiting } from '@/payments/common/useChange';
import { SignatureModal } from '@/security/signature/SignatureModal';
import { useStores } from '@/shared/store/access';
import { FormEditBeneficiary } from './FormEditBeneficiary';

type Parameters = { encryptedId: string };

export const EditBeneficiaryScreen = ({ route }: { route: { params: Parameters } }) => (
  // The open screen can get another beneficiary. The key then replaces the whole content.
  <Edit key={route.params.encryptedId} {...route.params} />
);

const Edit = observer(({ encryptedId }: Parameters) => {
  const { detailsEditBeneficiaryVupriDataStore, beneficiaryChanges } = useStores();
  // The last argument is false as long as a change to this beneficiary is waiting. `useIsWaiting`
  // is a hook, so it must stay in a place that runs at each render, as it does here.
  const [details, reload] = useFocusDataStore(
    detailsEditBeneficiaryVupriDataStore,
    ({ donnees }) => donnees,
    { an200_idAccount: encryptedId },
    !useIsWaiting(beneficiaryChanges.of(encryptedId)),
  );
  return (
    <Page>
      <RemoteContent data={details} reload={reload} Loading={TransfersSkeletonLoader}>
        {(data) => <FormEditBeneficiary data={data} />}
      </RemoteContent>
      <SignatureModal />
    </Page>
  );
});
