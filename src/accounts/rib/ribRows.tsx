import { Paragraph, Title } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import type { Rib } from './ribTexts';

type Texts = { title: string; result?: string | null };

export const InfoRow = ({ title, result }: Texts) => (
  <View>
    <Title kind="semi">{title}</Title>
    <Paragraph kind="regularSmall" style={styles.value}>
      {result}
    </Paragraph>
  </View>
);

type GridProps = { title: string } & Pick<
  Rib,
  'codeBanque' | 'codeGuichetAgence' | 'numeroCompte' | 'cleRib'
>;

/** Account number, split into its four parts. */
export const RibInfoGrid = ({ title, codeBanque, codeGuichetAgence, numeroCompte, cleRib }: GridProps) => (
  <View>
    <Title kind="semi">{title}</Title>
    <View style={styles.grid}>
      <RibInfoItem title="Banque" result={codeBanque} />
      <RibInfoItem title="Guichet" result={codeGuichetAgence} />
      <RibInfoItem title="N° de Compte" result={numeroCompte} />
      <RibInfoItem title="Clé RIB" result={cleRib} />
    </View>
  </View>
);

const RibInfoItem = ({ title, result }: Texts) => (
  <View style={styles.item}>
    <Paragraph kind="captionSmall">{title}</Paragraph>
    <Paragraph kind="regularSmall" style={styles.value}>
      {result}
    </Paragraph>
  </View>
);

const styles = StyleSheet.create({
  // Enlarged texts need a second row on a small screen.
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 },
  item: { paddingRight: 8 },
  // In a browser, the usual line height of `regularSmall` only suits a single line.
  value: { lineHeight: 18 },
});
