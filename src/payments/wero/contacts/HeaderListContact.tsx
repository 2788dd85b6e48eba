import { Icon, ImportantParagraph, Paragraph, Tile, Title } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TunnelHeader } from '../components/TunnelHeader';

type Props = {
  title: string;
  /** Field for the search. */
  search: ReactNode;
  /** Text of the search. */
  searchedContact: string;
  /** Runs if the customer wants to show a QR code instead of choosing a person. */
  onCreateQrCode?: () => void;
  /** Title of the list below. */
  heading?: string;
};

/** Header above the contacts. */
export const HeaderListContact = ({ title, search, searchedContact, onCreateQrCode, heading }: Props) => (
  <>
    <TunnelHeader title={title} />
    <View style={styles.header}>
      {search}
      {onCreateQrCode && searchedContact === '' && <GenerateQrCodeButton onCreateQrCode={onCreateQrCode} />}
      {heading && (
        <View style={styles.heading}>
          <Title kind="semi">{heading}</Title>
        </View>
      )}
    </View>
  </>
);

export const FOUND = 'Résultat de la recherche';

const GenerateQrCodeButton = ({ onCreateQrCode }: { onCreateQrCode: () => void }) => (
  <Tile onPress={onCreateQrCode} innerStyle={styles.tile}>
    <View style={styles.texts}>
      <ImportantParagraph kind="semi">Créer un QR code à présenter</ImportantParagraph>
      <Paragraph kind="caption">Passer le choix du destinataire</Paragraph>
    </View>
    <Icon name="ico_chevron_right" size={32} />
  </Tile>
);

const styles = StyleSheet.create({
  header: { gap: 16, marginBottom: 8 },
  heading: { marginTop: 8 },
  tile: { alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
});
