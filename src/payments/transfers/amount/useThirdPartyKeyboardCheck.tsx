/*
 * Asks the platform once after mounting whether the keyboard is a third-party one, and puts a
 * fixed warning into the modal context if it is. The button of that warning opens the keyboard
 * settings. If the question itself fails, the error is recorded and the customer sees nothing.
 */
import { Paragraph, Title, Wrapper, useModalContext } from '@zq/components';
import { crashlytics, isKeyboardThirdPartyEnabled, openKeyboardSettings } from '@zq/platform';
import { useEffect } from 'react';
import { Platform } from 'react-native';

/**
 * Warns on Android if the customer's keyboard isn't the phone's own. Such a keyboard could record what they
 * type.
 */
export const useThirdPartyKeyboardCheck = (): void => {
  const { setModalSettings } = useModalContext();

  useEffect(() => {
    if (Platform.OS !== 'android') {
      return undefined;
    }
    let isShown = true;
    isKeyboardThirdPartyEnabled().then(
      (isThirdParty) => {
        // The answer can arrive after the screen has gone. The cleanup has cleared the flag by
        // then, so no warning appears over the next screen.
        if (isThirdParty && isShown) {
          setModalSettings(warning);
        }
      },
      (error: Error) => crashlytics.recordError(error, 'useThirdPartyKeyboardCheck#useEffect'),
    );
    return () => {
      isShown = false;
    };
    // oxlint-disable-next-line react/exhaustive-deps -- once for each screen
  }, []);
};

/**
 * May stand below the hook, because the effect reads it only after the module has been evaluated.
 */
const warning = {
  uniqueID: 'PRI_ThirdPartyKeyboardCheck',
  modalProps: { isVisible: true },
  modalKind: 'danger',
  modalChildren: (
    <Wrapper>
      <Wrapper kind="regular">
        <Title kind="secondary" centered>
          Clavier tiers détecté
        </Title>
      </Wrapper>
      <Paragraph centered>
        Votre clavier n’est pas celui du téléphone, Pour protéger vos données activez le clavier système
      </Paragraph>
    </Wrapper>
  ),
  contentProps: {
    primaryButton: { text: 'Paramétrer mon clavier', onPress: () => void openKeyboardSettings() },
  },
} as const;
