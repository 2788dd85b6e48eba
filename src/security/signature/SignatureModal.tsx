import { observer } from 'mobx-react-lite';
import { SignatureCsaModal } from './SignatureCsaModal';
import { SignatureErrorModal } from './SignatureErrorModal';
import { SignatureOobInfoModal } from './SignatureOobInfoModal';
import { SignatureVkModal } from './SignatureVkModal';
import { useSignatureHost } from './useSignatureHost';

/**
 * Panels and messages of a signature. Every screen on which something is signed must mount this component.
 */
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
