/*
 * Draws the private banking logo for a private banking customer, whatever the brand, and the
 * brand's logo otherwise, both in the same box so that the header's height doesn't change.
 */
import { Image, StyleSheet } from 'react-native';
import { useIsPBUser } from '@/shared/customer/privateBank';
import { getLogoZQ, getPrivateBankingLogo } from './getLogoZQ';
import { useBrand } from './useBrand';

/** Logo of the private bank, or of the customer's regional bank. */
export const BankLogo = () => {
  const [brand] = useBrand();
  const [isPrivateBanking] = useIsPBUser();
  return (
    <Image
      source={isPrivateBanking ? getPrivateBankingLogo() : getLogoZQ(brand)}
      fadeDuration={0}
      style={styles.logo}
    />
  );
};

const styles = StyleSheet.create({ logo: { width: 96, height: 56 } });
