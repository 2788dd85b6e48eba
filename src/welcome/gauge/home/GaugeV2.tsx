import { Link, PageScrollView } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Routes } from '@/shared/navigation/routes';
import { AccessButton } from '@/welcome/first-access/AccessButton';
import { GaugeContentState } from '../GaugeContentState';
import { GaugeHeader } from './GaugeHeader';
import { KwiboBanner } from './KwiboBanner';
import { GaugeArea, HeaderArea, type GaugeLayoutProps } from './layout';

/** Layout with the notifications in the header and the assistant in a banner at the foot. */
export const GaugeV2 = observer((props: GaugeLayoutProps) => {
  const isJaugeConfigurable = props.contentState === GaugeContentState.CONFIGURED;
  return (
    <PageScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
      <View style={styles.area}>
        <HeaderArea {...props} minHeight={props.isSmallDevice ? undefined : ACTIONS_HEIGHT}>
          <GaugeHeader isJaugeConfigurable={isJaugeConfigurable} />
        </HeaderArea>
      </View>
      <GaugeArea {...props} />
      <View style={[styles.area, styles.actions]}>
        <AccessButton loading={props.isLoading} onPress={props.handleGoToAccounts} />
        <Link
          centered
          accessibilityLabel="Aide & Urgence"
          onPress={() => props.navigation.navigate(Routes.HelpUrgency, { isJaugeConfigurable })}
        >
          Aide & Urgence
        </Link>
      </View>
      <KwiboBanner isJaugeConfigurable={isJaugeConfigurable} />
    </PageScrollView>
  );
});

/** Height of the area below the gauge. The header has the same height, except on small phones. */
const ACTIONS_HEIGHT = 152;

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  area: { flexGrow: 1 },
  // The padding leaves room for the dots of the slides, which lie below the gauge. A press on them passes
  // through.
  actions: {
    pointerEvents: 'box-none',
    minHeight: ACTIONS_HEIGHT,
    paddingTop: 40,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
});
