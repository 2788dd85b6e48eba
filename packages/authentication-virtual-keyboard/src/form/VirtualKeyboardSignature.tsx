import {
  Paragraph,
  ShadedScrollView,
  Spinner,
  Wrapper,
  unreachable,
  useComponentsTheme,
} from '@zq/components';
import { WholeText } from '@zq/platform';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { KeyboardKind } from '../keyboard/VirtualKeyboard';
import { VirtualKeyboardForm } from './VirtualKeyboardForm';

type VirtualKeyboardSignatureProps = {
  /** True while the caller shows the panel. */
  visible: boolean;
  /** Receives the keypad's cryptogram and the codes of the six keys pressed. */
  onPressValidate: (crypto: string, codsec: readonly string[]) => void;
  /** HTML page that describes the operation to sign. */
  html?: string;
  kind?: KeyboardKind;
  /** True while the caller signs. */
  isLoading?: boolean;
  /** Path that goes before the paths of the keypad's services. */
  sasServicePrefix?: string;
};

/** Panel in which the customer signs an operation with their secret code. */
export const VirtualKeyboardSignature = ({ visible, ...panel }: VirtualKeyboardSignatureProps) => {
  const [shown, setShown] = useState({ visible: false, times: 0 });
  if (shown.visible !== visible) {
    setShown({ visible, times: shown.times + Number(visible) });
  }
  // The new key empties the panel each time it opens. A code typed for one operation
  // must never sign the next.
  return shown.times > 0 && <SignaturePanel key={shown.times} {...panel} hasEnded={!visible} />;
};

type SignaturePanelProps = Omit<VirtualKeyboardSignatureProps, 'visible'> & { hasEnded: boolean };

const SignaturePanel = ({
  onPressValidate,
  html,
  kind = 'SAS',
  isLoading = false,
  sasServicePrefix = '',
  hasEnded,
}: SignaturePanelProps) => {
  const { container } = useComponentsTheme().components.modal;
  const { bottom } = useSafeAreaInsets();
  const [isDrawn, setIsDrawn] = useState(false);
  const isReadable = isDrawn || !html;

  return (
    // A long summary or large text can make the panel higher than the screen.
    <ShadedScrollView>
      <View style={[container, styles.panel, { paddingBottom: 16 + bottom }]}>
        <Wrapper kind="regular">
          <Paragraph kind="regular">
            Par mesure de sécurité et afin de valider votre action veuillez saisir votre code secret
          </Paragraph>
        </Wrapper>
        {html ? (
          <Wrapper kind="regular">
            <WholeText
              testID="operation-summary"
              html={html}
              title="Opération à valider"
              loading={<Spinner size="large" />}
              onReadable={() => setIsDrawn(true)}
            />
          </Wrapper>
        ) : null}
        {/* The keys wait for the summary, which moves them when it appears. */}
        <View {...(!isReadable && unreachable)} style={!isReadable && styles.unseen}>
          <VirtualKeyboardForm
            shouldUpdateCodeSec={hasEnded}
            onPressValidate={onPressValidate}
            showLoading={isLoading}
            kind={kind}
            authServicePrefix={sasServicePrefix}
          />
        </View>
      </View>
    </ShadedScrollView>
  );
};

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  modal: { paddingHorizontal: 0, paddingTop: 16, paddingBottom: 0 },
  close: { marginBottom: 0, paddingHorizontal: 16 },
  panel: {
    width: '100%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    paddingTop: 24,
    paddingHorizontal: 16,
  },
});

/** Props for the modal around the panel. They make its margins small, because the panel has its own. */
export const signaturePanelProps = { innerStyle: styles.modal, closeButtonStyle: styles.close };
