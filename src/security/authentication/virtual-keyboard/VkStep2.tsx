import { VirtualKeyboardForm, type VirtualKeyboardFormHandle } from '@zq/authentication-virtual-keyboard';
import { Wrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { memo, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Clicks } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';
import { ForgottenLink } from '../sign-in/ForgottenLink';

type VkStep2Props = {
  ref?: Ref<VirtualKeyboardFormHandle>;
  /** True if the customer number isn't complete. */
  validateBtnDisabled: boolean;
  onPressValidate: (crypto: string, codsec: readonly string[]) => void;
  loading: boolean;
  authServicePrefix?: string;
};

export const VkStep2 = memo(
  ({ ref, validateBtnDisabled, onPressValidate, loading, authServicePrefix }: VkStep2Props) => (
    <View style={styles.step}>
      <Wrapper kind="regular">
        <VirtualKeyboardForm
          ref={ref}
          shouldUpdate={!validateBtnDisabled}
          validateDisabled={validateBtnDisabled}
          onPressValidate={onPressValidate}
          showLoading={loading}
          authServicePrefix={authServicePrefix}
        />
      </Wrapper>
      <ForgottenLink onPress={openReattribution}>Code secret oublié</ForgottenLink>
    </View>
  ),
);

const openReattribution = () => {
  trackClickHere(Clicks.LoginForgetPassword);
  ReactNavigationHelper.navigate(Routes.ReattributionCodeSecret);
};

const styles = StyleSheet.create({ step: { marginTop: 20, marginBottom: 10 } });
