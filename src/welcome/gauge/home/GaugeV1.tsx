import { PageScrollView } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { LoginHeader } from '@/security/authentication/headers/LoginHeader';
import { AccessButton } from '@/welcome/first-access/AccessButton';
import { HelpUrgencyLink } from '@/welcome/help-urgency/HelpUrgencyLink';
import { GaugeContentState } from '../GaugeContentState';
import { ChatBotButton } from './ChatBotButton';
import { GaugeArea, HeaderArea, type GaugeLayoutProps } from './layout';
import { SeeNotificationsTile } from './SeeNotificationsTile';

/** Layout with tiles for the notifications and the assistant below the gauge. */
export const GaugeV1 = observer((props: GaugeLayoutProps) => {
  const { isSmallDevice, isLoading, contentState } = props;
  const isJaugeConfigurable = contentState === GaugeContentState.CONFIGURED;
  return (
    <>
      {/* Scrolls, because enlarged texts make the content higher than a small phone. */}
      <PageScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        <View style={styles.header}>
          <HeaderArea {...props} minHeight={HEADER_HEIGHT}>
            <LoginHeader />
          </HeaderArea>
        </View>
        <View
          style={[
            styles.area,
            styles.gauge,
            isSmallDevice && !props.isMultiProfileActivated && styles.raised,
          ]}
        >
          <GaugeArea {...props} />
        </View>
        <View style={[styles.area, styles.tiles]}>
          <View style={[styles.column, { minHeight: isSmallDevice ? 0 : 2 * HEADER_HEIGHT }]}>
            <View style={styles.tile}>
              <SeeNotificationsTile onPress={props.handlePressNotifications} />
            </View>
            <ChatBotButton kind="tile" isJaugeConfigurable={isJaugeConfigurable} />
          </View>
        </View>
      </PageScrollView>
      <View style={[styles.access, { marginBottom: isSmallDevice ? 16 : 24 }]}>
        <AccessButton loading={isLoading} onPress={props.handleGoToAccounts} />
      </View>
      <HelpUrgencyLink
        isSmallDevice={isSmallDevice}
        isJaugeConfigurable={isJaugeConfigurable}
        analyticsData={ANALYTICS_DATA}
      />
    </>
  );
});

/**
 * Minimum height of the header. The gauge is twice as high, and so are the tiles, except on small phones. On
 * a higher screen, all three areas grow in this proportion.
 */
const HEADER_HEIGHT = 104;

const ANALYTICS_DATA = { page_category_1: 'page-jauge' };

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  header: { flexGrow: 1 },
  area: { flexGrow: 2 },
  raised: { marginTop: -32 },
  // Room for the dots of the slides, which lie below the gauge.
  gauge: { paddingBottom: 40 },
  tiles: { justifyContent: 'center' },
  // On a tablet, the tiles keep the width of a phone.
  column: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    paddingHorizontal: 16,
    paddingBottom: 12,
    justifyContent: 'center',
  },
  tile: { marginBottom: 12 },
  access: { alignItems: 'center', paddingHorizontal: 16 },
});
