import { useNavigation } from '@react-navigation/native';
import { Button, ButtonLabel } from '@zq/components';
import { ActionLevel } from '@/security/signature/signing';
import { useSignature } from '@/security/signature/useSignature';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useTask } from '@/shared/presence/useTask';
import { requireRight } from '../rules/requireRight';

const LABEL = 'Ajouter un bénéficiaire';

/**
 * Button that leads to a new beneficiary, if the customer has a way to sign one. `canSign` shows its
 * questions in the `SignatureModal` that the screen has to render.
 */
export const BtnAddBeneficiary = () => {
  const navigation = useNavigation<Navigation>();
  const { canSign } = useSignature();

  const [open, isLoading] = useTask(async (isWanted) => {
    const isAllowed = await canSign({
      signInfoParams: { action_level: ActionLevel.TRES_SENSIBLE },
      oobModalOptions: { provenance: 'ajout-beneficiaire' },
    });
    // A customer who has left the screen meanwhile stays where they are.
    if (isAllowed && isWanted()) {
      navigation.navigate(Routes.VupriAddBeneficiaryBankDetails);
    }
  });

  const press = () => {
    trackClickHere('ClickAddBeneficiary');
    if (requireRight('GRI')) {
      void open();
    }
  };

  return (
    <Button
      kind="dark-outline"
      size="small"
      loading={isLoading}
      loadingSize="small"
      accessibilityLabel={LABEL}
      onPress={press}
    >
      <ButtonLabel>{LABEL}</ButtonLabel>
    </Button>
  );
};
