import { Button, ButtonLabel, type ButtonProps } from '@zq/components';

const LABEL = 'Accéder à mes comptes';

/** Button that leads to the accounts. All screens before the sign-in share it. */
export const AccessButton = (props: Pick<ButtonProps, 'loading' | 'stretch' | 'onPress'>) => (
  <Button {...props} accessibilityLabel={LABEL} loadingSize="large">
    <ButtonLabel>{LABEL}</ButtonLabel>
  </Button>
);
