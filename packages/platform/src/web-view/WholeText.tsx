import { useState, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { TELL_HEIGHT } from './tellHeight';
import { WebView } from './WebView';

type Props = ViewProps & {
  html: string;
  title?: string;
  /** Shows until the text has a height. */
  loading: ReactNode;
};

/** HTML text of the bank that is as high as its content, so that the page around it scrolls. */
export const WholeText = ({ html, title, loading, style, ...frame }: Props) => {
  const [height, setHeight] = useState(0);
  return (
    <>
      <View {...frame} style={[style, { height }]}>
        <WebView
          source={{ html }}
          title={title}
          isReadOnly
          scrollEnabled={false}
          injectedJavaScript={TELL_HEIGHT}
          onMessage={(text) => setHeight((known) => Number.parseInt(text, 10) || known)}
        />
      </View>
      {height === 0 && loading}
    </>
  );
};
