import { TELL_HEIGHT, WebView } from '@zq/platform';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '../Loader';

/** Document of the bank that is as high as its content. */
export const AutoHeightWebview = ({ html, title }: { html: string; title?: string }) => {
  const [height, setHeight] = useState(0);
  return (
    <>
      <View testID="WebviewContextHtml" style={[styles.page, { height }]}>
        <WebView
          source={{ html }}
          title={title}
          isReadOnly
          scrollEnabled={false}
          injectedJavaScript={TELL_HEIGHT}
          onMessage={(text) => setHeight((known) => Number.parseInt(text, 10) || known)}
        />
      </View>
      {height === 0 && <Loader />}
    </>
  );
};

const styles = StyleSheet.create({ page: { minHeight: 150, alignSelf: 'stretch' } });
