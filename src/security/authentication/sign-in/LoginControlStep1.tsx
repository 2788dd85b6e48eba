/*
 * Draws the button that confirms the customer number and, below it, the link for a forgotten one.
 * It keeps no state: the parent decides when the button is disabled and what each press does.
 */
import { Button, ButtonLabel, Wrapper } from '@zq/components';
import { memo } from 'react';
import { ForgottenLink } from './ForgottenLink';

type LoginControlStep1Props = {
  nextBtnDisabled: boolean;
  onPressNext: () => void;
  onPressForgottenID: () => void;
};

export const LoginControlStep1 = memo(
  ({ nextBtnDisabled, onPressNext, onPressForgottenID }: LoginControlStep1Props) => (
    <>
      <Wrapper centered kind="regular">
        <Button accessibilityLabel="Valider le code client" disabled={nextBtnDisabled} onPress={onPressNext}>
          <ButtonLabel>Suivant</ButtonLabel>
        </Button>
      </Wrapper>
      <ForgottenLink onPress={onPressForgottenID}>Identifiant oublié</ForgottenLink>
    </>
  ),
);
