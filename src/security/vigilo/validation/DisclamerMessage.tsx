import { Paragraph, Tile, Title } from '@zq/components';
import { StyleSheet } from 'react-native';
import { SeaTemplateId } from './SeaTemplateId';

/**
 * Warning at the approval of a card payment. A stranger who pays with the customer's card makes
 * this request appear too.
 */
export const DisclamerMessage = ({ seaTemplateId }: { seaTemplateId?: SeaTemplateId }) =>
  seaTemplateId === SeaTemplateId.SEA_T_3DS && (
    <Tile innerStyle={styles.tile}>
      <Title kind="secondary" kindColor="alert" centered>
        Vigilance fraude
      </Title>
      <Paragraph kind="medium">
        {"Si vous n'êtes pas à l'initiative de cette transaction cliquez sur REFUSER pour la bloquer."}
      </Paragraph>
    </Tile>
  );

const styles = StyleSheet.create({ tile: { flexDirection: 'column' } });
