/*
 * Lays out a row of three parts: a side with the optional back button, the logo in the centre, and
 * an empty side. The logo depends on the brand, unless the customer belongs to private banking.
 */
import { HeaderBackButton } from '@zq/components';
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useIsPBUser } from '@/accounts/privateBank';
import { getLogoZQ, getPrivateBankingLogo } from './getLogoZQ';
import { useBrand } from './useBrand';

/** The light header of the signed-out screens: the bank's logo, and a way back where there is one. */
export const LoginHeader = memo(({ onBackPress }: { onBackPress?: () => void }) => {
  const [brand] = useBrand();
  // Takes precedence over the brand when the logo is chosen.
  const [isPrivateBanking] = useIsPBUser();

  return (
    <View style={styles.row}>
      <View style={styles.side}>{onBackPress && <HeaderBackButton kind="dark" onPress={onBackPress} />}</View>
      <View style={styles.centre}>
        <Image
          source={isPrivateBanking ? getPrivateBankingLogo() : getLogoZQ(brand)}
          fadeDuration={0}
          style={styles.logo}
        />
      </View>
      <View style={styles.side} />
    </View>
  );
});

/**
 * The sides and the centre share the width equally, a third each. The empty side on the right
 * therefore keeps the logo in the middle, whether or not there is a back button.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    marginHorizontal: 16,
    paddingTop: 8,
  },
  side: { flex: 1, alignItems: 'flex-start' },
  centre: { flex: 1, alignItems: 'center' },
  logo: { width: 96, height: 56 },
});
