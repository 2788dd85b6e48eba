/*
 * Explains why the app wants the camera and offers a button to the app's settings. The button
 * doesn't request the permission itself, and the result of `openSettings` is dropped, so this
 * component learns nothing about the customer's choice. Whoever renders it has to find out whether
 * access was granted.
 */
import {
  Button,
  ButtonLabel,
  Icon,
  ImportantParagraph,
  Paragraph,
  palette,
  useDimensions,
} from '@zq/components';
import { permissions } from '@zq/platform';
import { StyleSheet, View } from 'react-native';

/** Request for access to the camera, shown instead of its picture. */
export const CameraAccess = () => {
  // Small screens get a margin of 8 instead of 16 around the icon.
  const { isSmallDevice } = useDimensions();
  return (
    <View style={styles.column}>
      <Icon
        name="ico_qr_scan"
        size={64}
        color={palette.redZQPrimary}
        style={{ marginVertical: isSmallDevice ? 8 : 16 }}
      />
      <ImportantParagraph kind="semi" centered>
        ZQ souhaite accéder à votre appareil photo
      </ImportantParagraph>
      <Paragraph kind="caption" centered>
        {
          "Cela vous permettra de scanner des QR codes\nWero depuis Z'Idade ZQ, pour faciliter vos opérations."
        }
      </Paragraph>
      <View style={styles.button}>
        <Button
          accessibilityLabel="Autoriser l’accès à votre appareil photo dans les paramètres de l’application"
          onPress={() => void permissions.openSettings()}
        >
          <ButtonLabel>Autoriser l'accès</ButtonLabel>
        </Button>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', marginHorizontal: 48, gap: 8 },
  button: { marginTop: 16 },
});
