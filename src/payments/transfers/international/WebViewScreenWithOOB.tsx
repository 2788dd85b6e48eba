import { Spinner, useModalContext } from '@zq/components';
import { useLatest } from '@zq/platform';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { closeInTransfers } from '@/payments/common/navigation';
import { SignatureModal } from '@/security/signature/SignatureModal';
import { ActionLevel } from '@/security/signature/signing';
import { useSignature } from '@/security/signature/useSignature';
import type { Navigation } from '@/shared/navigation/routes';
import { useArrival } from '@/shared/presence/useArrival';
import { WebViewScreen, type WebViewParameters } from '@/web/webview/WebViewScreen';

type Props = {
  navigation: Navigation;
  route: { key: string; name: string; params?: WebViewParameters & { provenance?: string } };
};

/**
 * Page of the bank on which customers sign orders. It opens once the bank has confirmed that they can sign.
 */
export const WebViewScreenWithOOB = ({ navigation, route }: Props) => {
  const { canSign } = useSignature();
  const { closeModal } = useModalContext();
  const [isSigner, setIsSigner] = useState(false);
  const isPageShown = useLatest(isSigner);
  const newest = useRef({});
  const { key, params: { provenance } = {} } = route;

  // Checks at each visit whether the customer can sign. An approval that the page itself has opened doesn't
  // end the visit, so no new check replaces the page after it.
  useArrival(
    useCallback(() => {
      const check = {};
      newest.current = check;
      /**
       * Keeps the page if it is open, with what the customer has typed there. Returns false if it isn't open
       * yet.
       */
      const keepPage = () => {
        if (isPageShown.current) {
          newest.current = {};
        }
        return isPageShown.current;
      };
      const leave = () => {
        // A page that is already open stays, even if the customer gave up a sign-in that only this check
        // needed.
        if (keepPage()) {
          return;
        }
        closeModal(true);
        // Closes only this screen. A link can have opened another one above it.
        closeInTransfers(key);
      };
      void canSign({
        signInfoParams: { action_level: ActionLevel.TRES_SENSIBLE },
        oobModalOptions: { onCancelPress: leave, onFailure: keepPage, provenance },
      }).then((answer) => {
        // Ignores the answer of an older check. It could close the page that a newer one has opened.
        if (answer !== undefined && newest.current === check) {
          setIsSigner(answer);
        }
      });
    }, [canSign, closeModal, key, provenance, isPageShown]),
  );

  return isSigner ? (
    <WebViewScreen navigation={navigation} route={route} />
  ) : (
    <View style={styles.waiting}>
      <SignatureModal />
      <Spinner size="large" />
    </View>
  );
};

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } });
