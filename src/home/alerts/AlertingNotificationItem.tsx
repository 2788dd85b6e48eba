/*
 * Draws one unread alert as a closable tile with an icon, an optional label, a short text and an
 * optional date. A press on the tile and a press on its close control both report a click and call
 * `hide` with the alert's id, but only the first goes on to the detail screen. The component
 * removes nothing itself: the parent owns the list and supplies the alert, its position and the
 * `hide` callback.
 */
import { useNavigation } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import {
  Icon,
  NotificationTile,
  Paragraph,
  Title,
  useComponentsTheme,
  useFittedText,
  useIsTextEnlarged,
} from '@zq/components';
import { formatDateMoisLettreFr } from '@zq/core';
import { StyleSheet, View } from 'react-native';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { getCategoryTypeAlerteIcon, getTypeAlerteIcon } from './alerteIcons';
import type { Alerte } from './services';

type Props = {
  alerte: Alerte;
  /** Position among all cards of the row. */
  index: number;
  /**
   * True if this is the only card of the row.
   */
  centered: boolean;
  /**
   * The row passes a callback that ignores this argument and marks its own alert as read, so both
   * must mean the same alert.
   */
  hide: (idAlerte: number) => void;
};

/** Card with an unread alert. The customer marks it as read by opening or closing it. */
export const AlertingNotificationItem = ({ alerte, index, centered, hide }: Props) => {
  const { navigate } = useNavigation<Navigation>();
  const { title, paragraph } = useComponentsTheme().components.common;
  const { idAlerte, descriptifCourtAlerte, libellePrestation, timestampDateEffetAlerte } = alerte;

  // The tile has a fixed height, so a long text that is enlarged gets more lines, but smaller letters.
  const lines = useIsTextEnlarged() ? 4 : 2;
  const nameSize = useFittedText(libellePrestation, paragraph.regularSmall, TEXT_WIDTH);
  // `lines` must also be the `numberOfLines` of the title below, or the letters would be sized for
  // another number of lines than the title may use.
  const textSize = useFittedText(descriptifCourtAlerte, title.semi, TEXT_WIDTH, lines);

  // Positions start at 0, so the first card reports "0". An alert without a label is still
  // tracked, with the slug of an empty text.
  const track = (click: 'AccueilNotification' | 'HideAlertAndSampleNotification') =>
    trackClickHere(click, {
      position: String(index),
      libelleNotification: customSlugify(libellePrestation ?? ''),
    });
  // `hide` comes before the navigation, so the row already ignores presses when the detail screen
  // opens. The route gets the id as text: alert 7 opens with "7".
  const open = () => {
    track('AccueilNotification');
    hide(idAlerte);
    navigate(Routes.NotificationsDetail, { idAlerte: String(idAlerte) });
  };
  const close = () => {
    track('HideAlertAndSampleNotification');
    hide(idAlerte);
  };

  return (
    <NotificationTile
      closable
      centered={centered}
      accessibilityLabel={['notification', libellePrestation, descriptifCourtAlerte]
        .filter(Boolean)
        .join(' ')}
      onPress={idAlerte ? open : undefined}
      onPressClose={close}
      footer={
        timestampDateEffetAlerte ? (
          <Paragraph kind="regularSmall" numberOfLines={2} style={styles.date}>
            {formatDateMoisLettreFr(timestampDateEffetAlerte)}
          </Paragraph>
        ) : null
      }
    >
      <View style={styles.content}>
        <AlerteIcon {...alerte} />
        <View style={styles.texts}>
          {!!libellePrestation && (
            <Paragraph kind="regularSmall" numberOfLines={1} style={nameSize}>
              {libellePrestation}
            </Paragraph>
          )}
          <Title kind="semi" numberOfLines={lines} style={textSize}>
            {descriptifCourtAlerte}
          </Title>
        </View>
      </View>
    </NotificationTile>
  );
};

/** Width of the tile beside the icon, without the margins. */
const TEXT_WIDTH = 174;

const AlerteIcon = ({ pictoCategTypeAlerte, pictoTypeAlerte }: Alerte) => {
  // Undefined for a code without an entry, and then the category's icon stands alone.
  const type = getTypeAlerteIcon(pictoTypeAlerte);
  return (
    <View>
      <Icon name={getCategoryTypeAlerteIcon(pictoCategTypeAlerte)} size={56} />
      {type && <Icon name={type} size={32} style={styles.type} />}
    </View>
  );
};

/**
 * `type` is positioned absolutely, so the small icon covers the bottom right corner of the
 * 56-point one and takes no width from the texts.
 */
const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingRight: 16 },
  texts: { flex: 1 },
  type: { position: 'absolute', right: 0, bottom: 0 },
  date: { textAlign: 'right' },
});
