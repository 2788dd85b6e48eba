import { useDimensions } from '@zq/components';
import { Image, StyleSheet } from 'react-native';

/** QR code for others to scan. It is smaller on a small device, to leave room for the content below. */
export const WeroQrCodeComponent = ({ dataUri }: { dataUri: string }) => {
  const { isSmallDevice } = useDimensions();
  return (
    <Image
      source={{ uri: dataUri }}
      resizeMode="contain"
      accessible
      accessibilityLabel="QR code Wero"
      style={[styles.code, isSmallDevice && styles.smallCode]}
    />
  );
};

const styles = StyleSheet.create({
  code: { alignSelf: 'center', width: 196, height: 256 },
  smallCode: { width: 172, height: 172 },
});
