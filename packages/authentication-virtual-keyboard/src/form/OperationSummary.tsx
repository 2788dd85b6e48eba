import { Spinner, Wrapper, useDimensions } from '@zq/components';
import { statusBarHeight } from '@zq/core';
import { TELL_HEIGHT, WebView } from '@zq/platform';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

/** Left free above the panel, so that it still looks like one. */
const ROOM_ABOVE = 80;
/** On a low screen the summary takes some of that room: nobody signs what they can't read. */
const LOWEST = 80;

type OperationSummaryProps = {
  html: string;
  /** Of all that stands around the summary; 0 as long as it isn't known. */
  panelHeight: number;
};

/** What the customer is about to sign, as high as it needs and the screen allows. */
export const OperationSummary = ({ html, panelHeight }: OperationSummaryProps) => {
  const window = useDimensions();
  const [contentHeight, setContentHeight] = useState(0);
  const room = Math.max(LOWEST, window.height - panelHeight - statusBarHeight - ROOM_ABOVE);

  const readHeight = (text: string) => {
    const height = Number.parseInt(text, 10);
    if (height > 0) {
      setContentHeight(height);
    }
  };

  return (
    <Wrapper kind="regular">
      <ScrollView
        testID="operation-summary"
        bounces={false}
        style={{ flexGrow: 0, height: panelHeight > 0 ? Math.min(room, contentHeight) : 0 }}
      >
        <View style={{ height: contentHeight }}>
          <WebView
            source={{ html }}
            title="Opération à valider"
            isReadOnly
            scrollEnabled={false}
            injectedJavaScript={TELL_HEIGHT}
            onMessage={readHeight}
          />
        </View>
      </ScrollView>
      {contentHeight === 0 && <Spinner size="large" />}
    </Wrapper>
  );
};
