import { Spinner, Wrapper, useDimensions } from '@zq/components';
import { statusBarHeight } from '@zq/core';
import { TELL_HEIGHT, WebView } from '@zq/platform';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

/** Points left free above the panel, so that the customer still sees it as one. */
const ROOM_ABOVE = 80;
/** Least height of the summary. On a low screen, it takes some of the free space, so that it can be read. */
const LOWEST = 80;

type OperationSummaryProps = {
  html: string;
  /** Height of the panel without the summary. It is 0 until it has been measured. */
  panelHeight: number;
};

/** Description of the operation to sign. It is as high as its text, if the screen has room for it. */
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
        // The panel around it scrolls, too.
        nestedScrollEnabled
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
