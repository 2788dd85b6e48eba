/*
 * Draws one contact block as a tile, and on a press dials its number or opens its page. The
 * block's own texts fill the tile, and the opening hours choose between its two labels. A press is
 * tracked first, then the form of the url decides where it leads.
 */
import { useNavigation } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { BulletParagraph, Paragraph, Tile, Title, Wrapper } from '@zq/components';
import { currentDate } from '@zq/core';
import { StyleSheet, View } from 'react-native';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { callOrTell } from '@/shared/device/callOrTell';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import type { ContactBlock } from './contactFile';
import { testIfUrlIsPhoneOrWebView } from './linkTarget';
import { isServiceOpenOnDatetime } from './openingHours';

/** Tile with one way to reach the bank. It shows whether the line is open now. */
export const ContactUsItem = ({ item }: { item: ContactBlock }) => {
  const { titre, texte, url, libelleouvert, libelleferme } = item;
  const { navigate } = useNavigation<Navigation>();
  const isOpen = isOpenNow(item);

  const open = () => {
    trackClickHere('ContactUs', { titre: customSlugify(titre) });
    const { type, data } = testIfUrlIsPhoneOrWebView(url);
    if (type === 'phoneNumber') {
      void callOrTell(data);
    } else {
      navigate(Routes.ContactUsWebview, { webViewTitle: titre, url: data });
    }
  };

  return (
    <Wrapper kind="regular" marginHorizontal>
      <Tile onPress={open}>
        <View style={styles.content}>
          <Title kind="secondary" accessibilityRole="text">
            {titre}
          </Title>
          {!!texte && <Paragraph kind="caption">{texte}</Paragraph>}
          {!!libelleouvert && !!libelleferme && (
            <BulletParagraph kind={isOpen ? 'valid' : 'invalid'}>
              {isOpen ? libelleouvert : libelleferme}
            </BulletParagraph>
          )}
        </View>
      </Tile>
    </Wrapper>
  );
};

/**
 * Both fields must be there, or the line counts as closed. An empty list of closed days is enough,
 * since an empty array is truthy. The bullet also needs both labels, so a block without hours and
 * labels, such as the advisor, shows no state.
 */
const isOpenNow = ({ horaires, joursfermes }: ContactBlock) =>
  !!horaires &&
  !!joursfermes &&
  isServiceOpenOnDatetime(currentDate(), {
    closedDays: joursfermes,
    dailyOpeningHoursWeekMap: horaires,
  });

const styles = StyleSheet.create({ content: { flex: 1 } });
