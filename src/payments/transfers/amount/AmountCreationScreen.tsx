/*
 * Connects the amount form to the transfer in the store. A valid amount is stored as text, and the
 * store receives `navigate` to open the next step. The link for another currency leaves the
 * wizard, provided that the customer has the right to it.
 */
import { observer } from 'mobx-react-lite';
import { Keyboard, Platform } from 'react-native';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { useOngoingTransfer } from '../components/useOngoingTransfer';
import { requireRight } from '../rules/requireRight';
import { AmountSuccess } from './AmountSuccess';

/** Step of the wizard for the amount. */
export const AmountCreationScreen = observer(({ navigation }: { navigation: Navigation }) => {
  const { vupriStore } = useStores();
  useOngoingTransfer();

  const validate = (amount: number) => {
    if (Platform.OS === 'ios') {
      Keyboard.dismiss();
    }
    // `String` writes a point, as in "12.5", whatever separator was typed. The same text fills the
    // field when the step opens again.
    vupriStore.editAmount(String(amount), navigation.navigate);
  };

  const changeCurrency = () => {
    trackClickHere('ChangeTransferCurrency');
    if (requireRight('VIE')) {
      navigation.navigate(Routes.WebViewVirementInternational);
    }
  };

  return (
    <AmountSuccess
      amount={vupriStore.amount ?? ''}
      buttonSubmitLabel="Valider le montant"
      onValidate={validate}
      onOtherCurrency={changeCurrency}
    />
  );
});
