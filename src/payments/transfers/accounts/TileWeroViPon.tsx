/*
 * Draws a tile whose press leads either to the Wero amount step or to enrolment, depending on
 * `useIsEpiEnrolled`. The two texts come from `weroItem`, the entry that the account search
 * filters, so words read on the tile also find it. The press is tracked in both cases, while the
 * entry type goes to `weroStore` for an enrolled customer alone.
 */
import { useNavigation } from '@react-navigation/native';
import { Icon, Paragraph, Tile, Title, Wrapper, useLineLimit, palette } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import type { StackNavigation } from '@/payments/common/navigation';
import { SEND_STEPS, closeSteps } from '@/payments/wero/tunnelStack';
import { useIsEpiEnrolled } from '@/payments/wero/useIsEpiEnrolled';
import { UseCaseEntryType } from '@/payments/wero/WeroStore';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { weroItem } from './accountSearch';

/** Tile in the list of beneficiaries that opens a Wero payment instead. */
export const TileWeroViPon = () => {
  const navigation = useNavigation<Navigation & StackNavigation>();
  const { weroStore } = useStores();
  const isEnrolled = useIsEpiEnrolled();

  const open = () => {
    trackClickHere('VupriWeroBlocViPonButton');
    // Both calls come before `navigate`, so the entry type is already in the store when the amount
    // step opens.
    if (isEnrolled) {
      weroStore.setUseCaseEntryTracking(UseCaseEntryType.EMMETTEUR_ENVOI);
      closeSteps(navigation, SEND_STEPS);
    }
    navigation.navigate(isEnrolled ? Routes.WeroAmount : Routes.WeroEnrollment);
  };

  return (
    <Wrapper marginHorizontal>
      <Tile withPadding={false} onPress={open} innerStyle={styles.tile}>
        <View style={styles.logo}>
          <Icon name="ico_wero_full" size={32} />
        </View>
        <View style={styles.texts}>
          <Title kind="semi" accessibilityRole="text">
            {weroItem.libelleToDisplay}
          </Title>
          <Paragraph kind="caption" numberOfLines={useLineLimit()} ellipsizeMode="tail">
            {weroItem.libellePersonnalise}
          </Paragraph>
        </View>
        <View style={styles.chevron}>
          <Icon name="ico_chevron_right" size={16} />
        </View>
      </Tile>
    </Wrapper>
  );
};

/**
 * The flex values share the row 2 : 8 : 1 after the 12 of margin: of 342, the logo gets 60, the
 * texts 240 and the chevron 30. `overflow: 'hidden'` clips the logo's background to the tile.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', overflow: 'hidden' },
  logo: {
    flex: 2,
    minHeight: 60,
    alignSelf: 'stretch',
    marginRight: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.weroYellow,
  },
  texts: { flex: 8, paddingVertical: 8 },
  chevron: { flex: 1, alignItems: 'center' },
});
