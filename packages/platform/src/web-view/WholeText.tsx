import { useEffect, useState, type ReactNode } from 'react';
import { Dimensions, Platform, View, type ViewProps } from 'react-native';
import { tellHeight } from './tellHeight';
import { WebView } from './WebView';

type Props = ViewProps & {
  html: string;
  title?: string;
  /** Shows until the text has a height. */
  loading: ReactNode;
  /** Runs when the customer can read the text, or after a while if the phone can't draw it. */
  onReadable?: () => void;
};

/** HTML text of the bank that is as high as its content, so that the page around it scrolls. */
export const WholeText = ({ html, title, loading, onReadable, style, ...frame }: Props) => {
  const [height, setHeight] = useState(0);
  const isDrawn = height > 0;
  useEffect(() => {
    const wait = setTimeout(() => onReadable?.(), isDrawn ? 0 : LONGEST_WAIT_MS);
    return () => clearTimeout(wait);
    // oxlint-disable-next-line react/exhaustive-deps -- once it is drawn
  }, [isDrawn]);

  return (
    <>
      <View {...frame} style={[style, { height }]}>
        <WebView
          source={{ html }}
          title={title}
          isReadOnly
          scrollEnabled={false}
          injectedJavaScript={tellHeight(largestArea())}
          onMessage={(text) => setHeight((known) => Number.parseInt(text, 10) || known)}
        />
      </View>
      {!isDrawn && loading}
    </>
  );
};

const LONGEST_WAIT_MS = 5_000;

/**
 * Android draws a read-only text without the graphics card, and leaves it empty if its area is larger than that of
 * the screen. The phone rounds lengths, so a little is left free.
 */
const largestArea = () => {
  const { width, height } = Dimensions.get('screen');
  return Platform.OS === 'android' ? Math.floor(0.98 * width * height) : undefined;
};
