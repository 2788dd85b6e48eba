import { useState, type ComponentType } from 'react';
import { Image, type ImageProps } from 'react-native';

/** Address, or picture that comes with the application. */
type Picture = string | number;

type Props = Omit<ImageProps, 'source' | 'onLoadStart' | 'onLoad' | 'onLoadEnd' | 'onError'> & {
  source: Picture;
  /** Pictures to try one after the other if `source` can't be loaded. */
  fallback?: Picture | Picture[];
  component?: ComponentType<ImageProps>;
  onLoadStart?: (picture: Picture) => void;
  onSuccess?: (picture: Picture) => void;
  onLoadEnd?: (picture: Picture) => void;
  /** Runs if none of the pictures can be loaded. */
  onError?: () => void;
};

export const ImageLoader = ({
  source,
  fallback = [],
  component: Picture = Image,
  onLoadStart,
  onSuccess,
  onLoadEnd,
  onError,
  ...props
}: Props) => {
  const [index, setIndex] = useState(0);
  const pictures = [...new Set([source, fallback].flat().filter(Boolean))];
  const picture = pictures.at(index);
  if (picture === undefined) {
    return null;
  }
  const goOn = () => {
    setIndex(index + 1);
    if (index + 1 === pictures.length) {
      onError?.();
    }
  };
  return (
    <Picture
      {...props}
      key={index}
      source={typeof picture === 'string' ? { uri: picture } : picture}
      onLoadStart={() => onLoadStart?.(picture)}
      onLoad={() => onSuccess?.(picture)}
      onLoadEnd={() => onLoadEnd?.(picture)}
      onError={goOn}
    />
  );
};
