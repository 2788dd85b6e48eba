/*
 * Builds the settings of a help panel that explains how to show and scan codes. The texts come
 * from a fixed table, drawn as rows in a scroll view so that they stay reachable on a low screen.
 */
import { Icon, ImportantParagraph, Paragraph, type IconName } from '@zq/components';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PanelSettings } from '@/shared/presence/openPanel';

/**
 * The title also serves as the React key of its row, so two rows can't share one.
 */
const rows: { icon: IconName; title: string; text: string }[] = [
  {
    icon: 'ico_qr_code',
    title: 'Afficher',
    text: "Affichez votre QR code Wero pour vous identifier auprès d'un autre utilisateur Wero : pas besoin d'utiliser un Alias Wero.",
  },
  {
    icon: 'ico_qr_scan',
    title: 'Scanner',
    text: "Scannez le QR code Wero d'un autre utilisateur Wero pour faciliter vos opérations.",
  },
  {
    icon: 'ico_strong_security',
    title: '... en toute sécurité !',
    text: 'Pour des raisons de sécurité nous vous recommandons de scanner les QR codes Wero directement depuis L’Appli ZQ.',
  },
];

/**
 * A plain function that returns settings, to be called and not rendered. `onCancel` runs when the
 * customer closes the panel.
 */
export const HowUseQrCodeModal = ({ onCancel }: { onCancel: () => void }): PanelSettings => ({
  uniqueID: 'PRI_HowUseQrCodeModal',
  contentProps: { title: 'Utilisation des QR codes Wero' },
  modalChildren: (
    <ScrollView bounces={false} contentContainerStyle={styles.list}>
      {rows.map(({ icon, title, text }) => (
        <View key={title} style={styles.row}>
          <View style={styles.icon}>
            <Icon name={icon} size={32} />
          </View>
          <View style={styles.texts}>
            <ImportantParagraph kind="semi">{title}</ImportantParagraph>
            <Paragraph>{text}</Paragraph>
          </View>
        </View>
      ))}
    </ScrollView>
  ),
  onUserClose: onCancel,
});

/**
 * Icon and texts share the row 1 to 5: of a width of 300, the icon column gets 50 and the texts
 * 250.
 */
const styles = StyleSheet.create({
  list: { gap: 16, padding: 16 },
  row: { flexDirection: 'row' },
  icon: { flex: 1 },
  texts: { flex: 5, gap: 4 },
});
