/*
 * Draws the fixed card about new features. A press tracks the click and opens their screen, while
 * the card stays in the row. Only the close control calls `hide`, with which the row removes the
 * card for good.
 */
import { useNavigation } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { Icon, NotificationTile, Paragraph, Title } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type Navigation } from '@/shared/navigation/routes';

/**
 * Serves as the visible text and as the label sent to analytics, so new wording also changes the
 * tracked label.
 */
const DESCRIPTION = 'Découvrez votre nouvelle application';

/** Card that leads to the new features of the application. */
export const SimpleNotificationItem = (props: { index: number; centered: boolean; hide: () => void }) => {
  const { index, centered, hide } = props;
  const { navigate } = useNavigation<Navigation>();
  return (
    <NotificationTile
      closable
      centered={centered}
      onPress={() => {
        trackClickHere('AccueilAllNotifications');
        navigate(Routes.NewFeatures);
      }}
      onPressClose={() => {
        // Closing an alert uses the same click key, so the label is what tells this card apart in
        // the statistics.
        trackClickHere('HideAlertAndSampleNotification', {
          position: String(index),
          libelleNotification: customSlugify(DESCRIPTION),
        });
        hide();
      }}
    >
      <Icon name="ico_new_features" size={48} style={styles.icon} />
      <View style={styles.texts}>
        <Title kind="semi" numberOfLines={1}>
          Nouveautés
        </Title>
        <Paragraph kind="caption">{DESCRIPTION}</Paragraph>
      </View>
    </NotificationTile>
  );
};

const styles = StyleSheet.create({ icon: { marginRight: 8 }, texts: { flex: 1 } });
