import { Button, ButtonLabel, Link, Modal, Paragraph, Spinner, Wrapper } from '@zq/components';
import { RemoteData, useAccessibilityInfo, useDecisionInFront } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { KEYBOARD, SECRET_CODE_LENGTH } from '../keyboard/geometry';
import { ProgressBar } from '../keyboard/ProgressBar';
import { SpeechSwitch } from '../keyboard/SpeechSwitch';
import { VirtualKeyboard, type KeyboardKind } from '../keyboard/VirtualKeyboard';
import type { Keypad } from './genCrypto';
import { useGenCryptoState } from './useGenCryptoState';

export type VirtualKeyboardFormHandle = {
  /** Fetches a new keypad and forgets what was typed. */
  renew: () => void;
  resetSecrectCode: () => void;
};

type VirtualKeyboardFormProps = {
  ref?: Ref<VirtualKeyboardFormHandle>;
  /** Receives the keypad's cryptogram and the codes of the six keys pressed. */
  onPressValidate?: (crypto: string, codsec: readonly string[]) => void;
  /** True while the caller uses the validated code. The button then shows progress. */
  showLoading?: boolean;
  /** True while something else on the screen keeps the customer from validating. */
  validateDisabled?: boolean;
  /** Each change of its value, in either direction, renews the keypad. */
  shouldUpdate?: boolean;
  /** Each change of its value, in either direction, clears the entry. */
  shouldUpdateCodeSec?: boolean;
  vkVisuel?: string;
  authServicePrefix?: string;
  kind?: KeyboardKind;
};

type Entry = { keypad?: Keypad; codsec: readonly string[]; currentGridOffset: number };
const emptyEntry: Entry = { codsec: [], currentGridOffset: 0 };

/**
 * Returns what was typed on this keypad, or an empty entry if the keypad is new. Codes of one keypad
 * mean nothing on another.
 */
const entryOn = (keypad: Keypad | undefined, typed: Entry): Entry =>
  typed.keypad === keypad ? typed : emptyEntry;

/** Form in which customers type their secret code. It passes the code to its caller and never sends it. */
export const VirtualKeyboardForm = observer(
  ({
    ref,
    onPressValidate,
    showLoading = false,
    validateDisabled = false,
    shouldUpdate = false,
    shouldUpdateCodeSec = false,
    vkVisuel,
    authServicePrefix,
    kind = 'SAS',
  }: VirtualKeyboardFormProps) => {
    const [remoteKeypad, renew] = useGenCryptoState(kind, authServicePrefix);
    const keypad = RemoteData.getValue(remoteKeypad);
    const [typed, setTyped] = useState(emptyEntry);
    const { codsec, currentGridOffset } = entryOn(keypad, typed);
    const resetSecrectCode = () => setTyped(emptyEntry);
    const [pictureless, setPictureless] = useState<Keypad>();
    const isScreenReaderEnabled = useAccessibilityInfo();
    const [isSpeechAskedFor, setIsSpeechAskedFor] = useState(false);

    useImperativeHandle(ref, () => ({ renew, resetSecrectCode }), [renew]);
    useDecisionInFront();
    useOnChange(shouldUpdate, renew);
    useOnChange(shouldUpdateCodeSec, resetSecrectCode);

    return (
      <View>
        <Paragraph kind="regular" centered style={styles.request}>
          Saisissez votre code secret
        </Paragraph>
        <ProgressBar
          progress={codsec.length}
          codeSecretMaxLength={SECRET_CODE_LENGTH}
          onResetSecretCode={resetSecrectCode}
        />
        <SpeechSwitch isOn={isSpeechAskedFor} onPress={setIsSpeechAskedFor} />
        <Wrapper kind="regular" style={styles.keyboard}>
          {keypad && isScreenReaderEnabled !== undefined ? (
            <VirtualKeyboard
              {...keypad}
              codsec={codsec}
              currentGridOffset={currentGridOffset}
              onBtnClick={(code, nextGridOffset) =>
                setTyped((latest) => {
                  const before = entryOn(keypad, latest);
                  // Ignores a press on keys that were drawn before the code was erased. Their codes are for a
                  // later digit.
                  return before.currentGridOffset + keypad.gridOffset === nextGridOffset
                    ? { keypad, codsec: [...before.codsec, code], currentGridOffset: nextGridOffset }
                    : latest;
                })
              }
              isScreenReaderEnabled={isScreenReaderEnabled || isSpeechAskedFor}
              visuel={vkVisuel}
              kind={kind}
              authServicePrefix={authServicePrefix}
              onImageError={() => setPictureless(keypad)}
            />
          ) : (
            !RemoteData.isFailure(remoteKeypad) && <Spinner size="large" />
          )}
          {(RemoteData.isFailure(remoteKeypad) || (keypad && pictureless === keypad)) && (
            <MissingKeypad onRetry={renew} />
          )}
        </Wrapper>
        <Wrapper centered>
          <Button
            accessibilityLabel="Valider le code secret"
            disabled={validateDisabled || showLoading || codsec.length !== SECRET_CODE_LENGTH}
            loading={showLoading}
            loadingSize="large"
            onPress={() => keypad && onPressValidate?.(keypad.crypto, codsec)}
          >
            <ButtonLabel>Valider</ButtonLabel>
          </Button>
        </Wrapper>
      </View>
    );
  },
);

/** Message over a keypad without its picture. Nothing moves, and the keys below can still be pressed. */
const MissingKeypad = ({ onRetry }: { onRetry: () => void }) => {
  useEffect(() => Modal.yieldToScreen(), []);
  return (
    <View style={styles.missing}>
      <View style={[styles.half, styles.message]}>
        <Paragraph kind="regularSmallBold" centered>
          {"Le clavier n'a pas pu s'afficher."}
        </Paragraph>
      </View>
      <Link kind="regularSmallBold" centered accessibilityLabel="Réessayer" onPress={onRetry}>
        Réessayer
      </Link>
      <View style={styles.half} />
    </View>
  );
};

const useOnChange = (value: boolean, react: () => void) => {
  const known = useRef(value);
  useEffect(() => {
    if (known.current !== value) {
      known.current = value;
      react();
    }
  });
};

const styles = StyleSheet.create({
  request: { marginHorizontal: 16 },
  keyboard: { minHeight: KEYBOARD.HEIGHT, alignItems: 'center', justifyContent: 'center' },
  missing: { ...StyleSheet.absoluteFill, alignItems: 'center', pointerEvents: 'box-none' },
  // The link lies between the two rows of keys.
  half: { flex: 1, pointerEvents: 'none' },
  message: { justifyContent: 'flex-end' },
});
