/*
 * Draws the top of the screens that ask for a code: a picture, a short notice and the reason for
 * the check. The window height and the keyboard decide how much room the picture gets, while the
 * kind of application and `isNewDevice` decide the text. `getReason` has a sentence for each
 * combination, so the last paragraph is never empty.
 */
import { Icon, Paragraph, Wrapper } from '@zq/components';
import { getAppType, isForCompanies, useKeyboardIsUp, type AppType } from '@zq/core';
import { ZQDeviceInfo, remoteConfig } from '@zq/platform';
import { StyleSheet, useWindowDimensions } from 'react-native';

/** Window height below which the picture disappears while the keyboard is open. */
const LOW_WINDOW = 700;
/** Window height below which the picture is smaller, so that the last button stays visible. */
const LOWEST_WINDOW = 600;

/** Picture and text that explain why the bank asks for a code. */
export const CsaHeader = ({ isNewDevice }: { isNewDevice: boolean }) => {
  // A window of 650 shows the large icon, or only a margin while the keyboard is open. At 580, the
  // small icon takes the place of the large one.
  const { height } = useWindowDimensions();
  const isKeyboardUp = useKeyboardIsUp();
  const appType = getAppType(ZQDeviceInfo.APP_ID);

  return (
    <>
      {isKeyboardUp && height < LOW_WINDOW ? (
        <Wrapper marginVertical={32} />
      ) : (
        <Wrapper centered kind="regular">
          <Icon name="ico_strong_security" style={height < LOWEST_WINDOW ? styles.smallIcon : styles.icon} />
        </Wrapper>
      )}
      {isNewDevice && !isForCompanies(appType) && (
        <Wrapper kind="small">
          <Paragraph kind="semi" centered>
            Notre politique de sécurité évolue.
          </Paragraph>
        </Wrapper>
      )}
      <Paragraph centered>{getReason(appType, isNewDevice)}</Paragraph>
    </>
  );
};

/**
 * Companies are tested first, so they read the same text whether or not the device is new.
 */
const getReason = (appType: AppType, isNewDevice: boolean): string => {
  if (isForCompanies(appType)) {
    return "Afin de renforcer la sécurité de vos données bancaires, l'accès à votre Espace Client nécessite une validation complémentaire avec la saisie d'un code reçu par SMS.";
  }
  if (isNewDevice) {
    const application = appType === 'PRO' ? "Z'Idade ZQ PRO" : "Z'Idade ZQ";
    return `Afin de renforcer la sécurité de l'accès à vos données bancaires, désormais, l'accès à ${application} est soumis à une authentification renforcée pour toute connexion depuis un nouveau terminal.`;
  }
  // The interval is read again each time the text is built.
  return `Afin de renforcer la sécurité de vos données bancaires, l'accès à votre Espace Client nécessite désormais une validation complémentaire tous les ${remoteConfig.getNumber('dsp2_days_interval')} jours.`;
};

const styles = StyleSheet.create({
  icon: { width: 64, height: 64 },
  smallIcon: { width: 40, height: 40 },
});
