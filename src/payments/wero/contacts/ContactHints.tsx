/*
 * Gives advice around the contact list: below search results, in place of an empty list, or when
 * access to the contacts is needed. The first two share the title and the link that leads to the
 * QR code scan; the last two share the centred layout of `Hint`. The components hold no state, and
 * the caller decides which one to show.
 */
import { Button, ButtonLabel, Icon, Link, Paragraph, type IconName } from '@zq/components';
import { permissions } from '@zq/platform';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoTile } from '../components/InfoTile';

type Scan = { onPressQRCode: () => void };

/**
 * Spoken name of the link. The visible text adds a full stop, which the name leaves out.
 */
const BY_CODE = 'scanner son QR code';

/**
 * The sentence is split into a paragraph and a link, so only its second half reacts to a press.
 * The space at the end of the paragraph keeps the halves apart.
 */
const ScanHint = ({ onPressQRCode, centered }: Scan & { centered?: boolean }) => (
  <View style={[styles.sentence, centered && styles.centred]}>
    <Paragraph kind="caption">Vous pouvez aussi </Paragraph>
    <Link kind="caption" accessibilityLabel={BY_CODE} onPress={onPressQRCode}>
      {`${BY_CODE}.`}
    </Link>
  </View>
);

/**
 * Ends in a comma because the advice below it completes the sentence.
 */
const MISSING = 'Si vous ne trouvez pas votre destinataire,';

/** Advice below the contacts that a search has found. */
export const OtherWays = ({ onPressQRCode }: Scan) => (
  <InfoTile title={MISSING}>
    <Paragraph kind="caption">recherchez-le avec son Alias Wero (n° de téléphone, email).</Paragraph>
    <ScanHint onPressQRCode={onPressQRCode} />
  </InfoTile>
);

/** Advice in place of an empty list. */
export const NoContact = ({ onPressQRCode }: Scan) => (
  <Hint icon="ico_contact_search" title={MISSING}>
    <Paragraph kind="caption" centered>
      Recherchez-le avec son Alias Wero (n° de téléphone, email).
    </Paragraph>
    <ScanHint centered onPressQRCode={onPressQRCode} />
  </Hint>
);

/**
 * Request for access to the contacts. When the customer comes back from the settings, the list loads by
 * itself.
 */
export const ContactAccessRequest = ({ onSendTrack }: { onSendTrack: () => void }) => {
  const openSettings = () => {
    // Reported first, because the next call takes the customer out of the app.
    onSendTrack();
    // Nothing waits for the settings to open, and `void` marks the promise as deliberately
    // ignored.
    void permissions.openSettings();
  };
  return (
    <Hint icon="ico_contact_search" title="ZQ souhaite accéder à vos contacts">
      <Paragraph kind="caption" centered>
        Cela facilitera vos transactions Wero.
      </Paragraph>
      <Paragraph kind="caption" centered>
        Vos contacts seront utilisés uniquement dans ce cadre.
      </Paragraph>
      <View style={styles.button}>
        <Button
          accessibilityLabel="Autoriser l’accès aux contacts dans les paramètres de l’application"
          onPress={openSettings}
        >
          <ButtonLabel>{"Autoriser l'accès"}</ButtonLabel>
        </Button>
      </View>
    </Hint>
  );
};

/**
 * Common frame of the centred hints: a large icon, the title, then the caller's paragraphs and
 * buttons.
 */
const Hint = ({ icon, title, children }: { icon: IconName; title: string; children: ReactNode }) => (
  <View style={styles.hint}>
    <Icon name={icon} size={64} />
    <Paragraph kind="semiLink" centered>
      {title}
    </Paragraph>
    {children}
  </View>
);

/**
 * Wrapping lets the link move below the paragraph when both do not fit on one line, as with large
 * text.
 */
const styles = StyleSheet.create({
  sentence: { flexDirection: 'row', flexWrap: 'wrap' },
  centred: { justifyContent: 'center' },
  hint: { alignItems: 'center', marginHorizontal: 36, marginVertical: 24, gap: 8 },
  button: { marginTop: 16 },
});
