import { Image, StyleSheet } from 'react-native';

/** A code that others can scan. */
export const WeroQrCodeComponent = ({ dataUri }: { dataUri: string }) => (
  <Image
    source={{ uri: dataUri }}
    resizeMode="contain"
    accessible
    accessibilityLabel="QR code Wero"
    style={styles.code}
  />
);

const styles = StyleSheet.create({ code: { alignSelf: 'center', width: 196, height: 256 } });
