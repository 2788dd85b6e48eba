import { Touchable } from '@zq/components';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrestationType } from '@/accounts/prestation';
import { Clicks } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { atOperationsOf, openTarget } from '@/shared/navigation/inTab';
import type { Navigation } from '@/shared/navigation/routes';
import { Balance } from './Balance';
import { EyeButton } from './EyeButton';

type AmountProps = {
  amount: number;
  currency: string;
  navigation: Navigation;
  idPrestaTech?: string | null;
};

/** Balance in the gauge. It is hidden, also for screen readers, until the customer asks for it. */
export const Amount = ({ amount, currency, navigation, idPrestaTech }: AmountProps) => {
  const [isVisible, setIsVisible] = useState(false);

  const toggleShowSolde = () => {
    setIsVisible(!isVisible);
    trackClickHere(Clicks.GaugeDisplayBalance, {
      displayAmount: isVisible ? 'masquer-solde' : 'afficher-solde',
    });
  };

  const openOperations = () => {
    trackClickHere(Clicks.GaugeMyBalance);
    const account = {
      idTechnique: idPrestaTech,
      idTechniquePourMobile: idPrestaTech,
      typePrestation: PrestationType.COMPTE_A_VUE,
    };
    openTarget(atOperationsOf(account), navigation);
  };

  return (
    <View style={styles.amount}>
      <Touchable
        onPress={openOperations}
        accessibilityLabel={`${
          isVisible ? `Solde du compte : ${amount} ${currency}` : 'Le montant est actuellement masqué'
        }. Appuyez pour voir les opérations`}
      >
        {/* Screen readers use the button's label instead. A hidden balance isn't drawn at all, because a
            search in the page would also find transparent text. Only its room stays free. */}
        <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.place}>
          {isVisible && <Balance amount={amount} currency={currency} isUnderlined />}
        </View>
      </Touchable>
      <EyeButton open={!isVisible} onPress={toggleShowSolde} />
    </View>
  );
};

const styles = StyleSheet.create({
  amount: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 22 },
  place: { minWidth: 160, minHeight: 34 },
});
