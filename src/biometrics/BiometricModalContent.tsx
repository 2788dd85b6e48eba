/*
 * Shows the invitation to sign in with biometrics and handles the answer to it. The device's
 * biometric type supplies the icon, the wording and the value sent with each click. Every answer
 * closes the modal, but only acceptance passes true to closeModal and navigates on. The other two
 * are handed to the invitation's own functions before the modal closes.
 */
import { useAnalyticsContext } from '@zq/analytics';
import {
  Button,
  ButtonLabel,
  CheckBox,
  Icon,
  Link,
  Paragraph,
  Title,
  Wrapper,
  palette,
  useComponentsTheme,
  useModalContext,
} from '@zq/components';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BiometricRoutes } from '@/navigation/packageRoutes';
import type { Navigation } from '@/navigation/routes';
import { getIconByBiometricType } from './biometricType';
import { handleNeverShowBiometricActivationModal, isNotNowPressed } from './invitationAnswers';
import { useBiometricType } from './useBiometricType';

type Props = { appType?: string } & Pick<Navigation, 'navigate'>;

/** What the customer gains, and their three answers. */
export const BiometricModalContent = ({ appType = '', navigate }: Props) => {
  // The two values serve different ends: type is put into the French sentences and labels, while
  // icon picks the picture and tells the click tracking which kind was offered.
  const [{ icon, type }] = useBiometricType({ inSentence: true });
  const { trackClick } = useAnalyticsContext();
  const { closeModal } = useModalContext();
  // The band under the box borrows the check box's disabled background, so it follows the theme.
  const { checkedDisabled } = useComponentsTheme().components.checkBox;
  const [isRefused, setIsRefused] = useState(false);

  // The modal is closed before the navigation, so that it does not stay over the biometric entry
  // screen.
  const activate = () => {
    closeModal(true);
    navigate(BiometricRoutes.BIOMETRIC_ENTRY);
    trackClick.bioPopupActivationActiver(icon);
  };
  const postpone = () => {
    trackClick.bioPopupActivationNotNow(icon);
    isNotNowPressed();
    closeModal();
  };
  // Ticking the box is itself the answer: it goes straight to refusal and the modal closes, so
  // there is no handler to untick it. The local state only lets the tick show until the modal has
  // gone.
  const refuse = () => {
    handleNeverShowBiometricActivationModal();
    setIsRefused(true);
    trackClick.bioPopupActivationDoNotAsk(icon);
    closeModal();
  };

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Icon name={getIconByBiometricType(icon)} size={48} color={palette.redZQPrimary} />
        <Title kind="semi" centered>
          {`Souhaitez-vous utiliser ${type} pour vos futures connexions à l’Appli ZQ ${appType}`}
        </Title>
        <Paragraph centered>
          {`En activant ${type}, vous pourrez accéder à z'Idade ZQ grâce aux empreintes biométriques enregistrées sur votre terminal.`}
        </Paragraph>
        <Wrapper marginVertical={8}>
          <Button accessibilityLabel={`Activer ${type}`} onPress={activate}>
            <ButtonLabel>{`Activer ${type}`}</ButtonLabel>
          </Button>
        </Wrapper>
        <Link centered accessibilityLabel="Pas maintenant" onPress={postpone}>
          Pas maintenant
        </Link>
      </ScrollView>
      <View style={[styles.band, { backgroundColor: checkedDisabled.backgroundColor }]}>
        <CheckBox label="Ne plus demander" checked={isRefused} onPress={refuse} />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: 16, paddingVertical: 24, gap: 16 },
  band: {
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
});
