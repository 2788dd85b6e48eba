import { Button, ButtonLabel, type ButtonProps } from '@zq/components';

const LABEL = 'Accéder à mes comptes';

/** The same on every screen from which customers sign in. */
export const AccessButton = (props: Pick<ButtonProps, 'loading' | 'stretch' | 'onPress'>) => (
  <Button {...props} accessibilityLabel={LABEL} loadingSize="large">
    <ButtonLabel>{LABEL}</ButtonLabel>
  </Button>
);
