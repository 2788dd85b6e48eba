import { Spinner, Wrapper } from '@zq/components';
import { TELL_HEIGHT, WebView } from '@zq/platform';
import { useState } from 'react';
import { View } from 'react-native';

/** Description of the operation to sign. It is as high as its text, and the panel around it scrolls. */
export const OperationSummary = ({ html }: { html: string }) => {
  const [height, setHeight] = useState(0);
  return (
    <Wrapper kind="regular">
      <View testID="operation-summary" style={{ height }}>
        <WebView
          source={{ html }}
          title="Opération à valider"
          isReadOnly
          scrollEnabled={false}
          injectedJavaScript={TELL_HEIGHT}
          onMessage={(text) => setHeight((known) => Number.parseInt(text, 10) || known)}
        />
      </View>
      {height === 0 && <Spinner size="large" />}
    </Wrapper>
  );
};
