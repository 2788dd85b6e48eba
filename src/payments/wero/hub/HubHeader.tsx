/*
 * Shows the tile with the slogan and the buttons to send or request money. It hands both presses
 * to its parent, and is itself a step of the contextual help.
 */
import { ContextualHelpStep, Tile, Title, Wrapper } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { SendOrRequest } from '../components/SendOrRequest';
import { StyledIconWero } from '../StyledIconWero';
import { useWeroContextualHelp } from './useWeroContextualHelp';

type Props = { onPressSend: () => void; onPressRequest: () => void };

export const HubHeader = observer(({ onPressSend, onPressRequest }: Props) => {
  // Tied to the header being mounted, which `WeroHubScreen` does only for customers who have
  // activated Wero.
  useWeroContextualHelp();
  return (
    <ContextualHelpStep name="WeroHeader" padding={0}>
      <Tile isShadowVisible={false} innerStyle={styles.tile}>
        <View style={styles.row}>
          <StyledIconWero />
          <Title kind="semi" centered style={styles.title}>
            Instantané, gratuit et sécurisé !
          </Title>
        </View>
        <Wrapper marginVertical={8} />
        <SendOrRequest onRequest={onPressRequest} onSend={onPressSend} />
      </Tile>
    </ContextualHelpStep>
  );
});

/**
 * `flexShrink` lets the title become narrower than its text, and `flexWrap` lets it move below the
 * icon if the row is too short.
 */
const styles = StyleSheet.create({
  // Aligns the buttons with the edges of the tiles below.
  tile: { flexDirection: 'column', paddingHorizontal: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 12 },
  title: { flexShrink: 1 },
});
