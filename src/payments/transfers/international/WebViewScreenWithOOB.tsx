import { Spinner, useModalContext } from '@zq/components';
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

/** A page of the bank for those who can sign what they do there. */
export const WebViewScreenWithOOB = ({ navigation, route }: Props) => {
  const { canSign } = useSignature();
  const { closeModal } = useModalContext();
  const [isSigner, setIsSigner] = useState(false);
  const isPageShown = useRef(false);
  isPageShown.current = isSigner;
  const newest = useRef({});
  const { key, params: { provenance } = {} } = route;

  // An approval that the page has called for only covers it: the page must not give way to a new check meanwhile.
  useArrival(
    useCallback(() => {
      const check = {};
      newest.current = check;
      /** What they have typed on the page stays while nobody knows that they can't sign it. */
      const keepPage = () => {
        if (isPageShown.current) {
          newest.current = {};
        }
        return isPageShown.current;
      };
      const leave = () => {
        // They can have given up the sign-in of this check.
        if (keepPage()) {
          return;
        }
        closeModal(true);
        // A link may have led them on meanwhile.
        closeInTransfers(key);
      };
      void canSign({
        signInfoParams: { action_level: ActionLevel.TRES_SENSIBLE },
        oobModalOptions: { onCancelPress: leave, onFailure: keepPage, provenance },
      }).then((answer) => {
        // A late answer would take away the page that a newer one has opened.
        if (answer !== undefined && newest.current === check) {
          setIsSigner(answer);
        }
      });
    }, [canSign, closeModal, key, provenance]),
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
