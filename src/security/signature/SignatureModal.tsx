import { observer } from 'mobx-react-lite';
import { SignatureCsaModal } from './SignatureCsaModal';
import { SignatureErrorModal } from './SignatureErrorModal';
import { SignatureOobInfoModal } from './SignatureOobInfoModal';
import { SignatureVkModal } from './SignatureVkModal';
import { useSignatureHost } from './useSignatureHost';

/** Every screen on which something is signed mounts it, and shows there what the signature asks of the customer. */
export const SignatureModal = observer(
  () =>
    useSignatureHost() && (
      <>
        <SignatureCsaModal />
        <SignatureVkModal />
        <SignatureErrorModal />
        <SignatureOobInfoModal />
      </>
    ),
);
