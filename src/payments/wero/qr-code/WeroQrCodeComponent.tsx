import { useDimensions } from '@zq/components';
import { Image, StyleSheet } from 'react-native';

/** A code that others can scan. On a low window it leaves room for what goes on below. */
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
