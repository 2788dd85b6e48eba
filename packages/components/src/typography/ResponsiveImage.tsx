import { useEffect, useState } from 'react';
import { Image, View, type ImageProps, type ImageURISource } from 'react-native';

export type ResponsiveImageProps = Omit<ImageProps, 'source' | 'width' | 'height'> & {
  source: ImageURISource;
  width?: number;
  height?: number;
  fixedHeight?: number;
};

/**
 * Remote image in its own proportions. It is as wide as `width` or, without a `width`, as high as `height`.
 */
export const ResponsiveImage = ({
  source,
  width = 0,
  height = 0,
  fixedHeight,
  style,
  ...props
}: ResponsiveImageProps) => {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const { uri } = source;

  useEffect(() => {
    if (!uri) {
      return undefined;
    }
    let isCurrent = true;
    Image.getSize(
      uri,
      (ownWidth, ownHeight) => {
        if (isCurrent) {
          setSize(fit({ width: ownWidth, height: ownHeight }, width, height));
        }
      },
      ignoreFailure,
    );
    return () => {
      isCurrent = false;
    };
  }, [uri, width, height]);

  return (
    <View style={{ width: size.width, height: fixedHeight ?? size.height }}>
      <Image {...props} source={source} style={[{ width: '100%', height: '100%' }, style]} />
    </View>
  );
};

const fit = (own: { width: number; height: number }, width: number, height: number) =>
  width
    ? { width, height: (own.height * width) / own.width }
    : { width: (own.width * height) / own.height, height };

// Ignores an image that fails to load, because this is no reason to disturb the customer. The box keeps its
// size.
const ignoreFailure = () => undefined;
