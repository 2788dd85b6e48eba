/*
 * Draws the buttons under the first sign-in step: one to go on and a link for a forgotten
 * identifier. The caller holds the state, and memo skips a redraw only while the flag and both
 * handlers keep their identity.
 */
import { Button, ButtonLabel, Link, Wrapper } from '@zq/components';
import { memo } from 'react';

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
      <Wrapper centered>
        <Link centered accessibilityLabel="Identifiant oublié" onPress={onPressForgottenID}>
          Identifiant oublié
        </Link>
      </Wrapper>
    </>
  ),
);
