import { Spinner, useModalContext } from '@zq/components';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SignatureModal } from '@/security/signature/SignatureModal';
import { ActionLevel } from '@/security/signature/signing';
import { useSignature } from '@/security/signature/useSignature';
import type { Navigation } from '@/shared/navigation/routes';
import { useArrival } from '@/shared/presence/useArrival';
import { WebViewScreen, type WebViewParameters } from '@/web/webview/WebViewScreen';

type Props = {
  navigation: Navigation;
  route: { name: string; params?: WebViewParameters & { provenance?: string } };
};

/** A page of the bank for those who can sign what they do there. */
export const WebViewScreenWithOOB = ({ navigation, route }: Props) => {
  const { canSign } = useSignature();
  const { closeModal } = useModalContext();
  const [isSigner, setIsSigner] = useState(false);
  const newest = useRef({});
  const provenance = route.params?.provenance;

  // An approval that the page has called for only covers it: the page must not give way to a new check meanwhile.
  useArrival(
    useCallback(() => {
      const check = {};
      newest.current = check;
      const leave = () => {
        closeModal(true);
        navigation.goBack();
      };
      void canSign({
        signInfoParams: { action_level: ActionLevel.TRES_SENSIBLE },
        oobModalOptions: { onCancelPress: leave, provenance },
      }).then((answer) => {
        // A late answer would take away the page that a newer one has opened.
        if (newest.current === check) {
          setIsSigner(answer);
        }
      });
    }, [canSign, closeModal, navigation, provenance]),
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
