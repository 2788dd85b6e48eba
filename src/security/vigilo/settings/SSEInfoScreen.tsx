/*
 * Reads the SDK's details at each focus and shows each one as a tile that copies its value. The
 * button at the bottom shares all of them as one JSON text. Until a reading succeeds, a spinner
 * takes the place of the tiles and the button stays disabled.
 */
import { useFocusEffect } from '@react-navigation/native';
import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  Page,
  PageScrollView,
  RegularTile,
  SharedStatusBar,
  Spinner,
  Wrapper,
} from '@zq/components';
import { getSeaTerminalInformation, type SeaTerminalInformation } from '@zq/oob-sdk';
import { shareText } from '@zq/platform';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useCopy } from '@/shared/clipboard/useCopy';

/** Technical details of the SDK, for the bank's support. */
export const SSEInfoScreen = () => {
  // Undefined means that there is nothing to show. The value is kept when the screen loses the
  // focus, so a return shows the earlier details until the new ones arrive.
  const [information, setInformation] = useState<SeaTerminalInformation>();
  const [copy, confirmation] = useCopy();

  useFocusEffect(
    useCallback(() => {
      // Belongs to one visit. An answer that arrives after the customer has left is ignored, and
      // can't replace what a later visit has read.
      let isWanted = true;
      // A failed reading removes the earlier details, so they can't be shared as if they were
      // current.
      getSeaTerminalInformation().then(
        (read) => isWanted && setInformation(read),
        () => isWanted && setInformation(undefined),
      );
      return () => {
        isWanted = false;
      };
    }, []),
  );

  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <PageScrollView style={styles.fields} contentContainerStyle={styles.content}>
        {information ? (
          Object.entries(information).map(([name, value]) => (
            <Wrapper key={name} kind="small" marginHorizontal={16}>
              <RegularTile
                title={name}
                description={String(value)}
                iconRight={COPY}
                onPress={() => void copy(name, String(value))}
                testID={`tile-${name}`}
              />
            </Wrapper>
          ))
        ) : (
          <Spinner testID="spinner" size="large" />
        )}
      </PageScrollView>
      <Wrapper marginHorizontal={64} marginVertical={16}>
        <Button
          kind="primary-outline"
          stretch
          disabled={!information}
          accessibilityLabel="Partager"
          onPress={() => void share(information)}
        >
          <ButtonLabel>Partager</ButtonLabel>
        </Button>
      </Wrapper>
      {confirmation}
    </Page>
  );
};

/** Opens the system's sheet for sharing. The customer can close it, so a failure shows no message. */
const share = async (information?: SeaTerminalInformation) => {
  await shareText({ title: 'SEA Terminal Information', message: JSON.stringify(information) }).catch(
    () => {},
  );
};
/**
 * Declared below the component that uses it, which works because it is read at render, after the
 * module has loaded.
 */
const COPY = { source: 'ico_copy', style: { width: 24, height: 24 } } as const;

const styles = StyleSheet.create({ fields: { flex: 1 }, content: { paddingVertical: 16 } });
