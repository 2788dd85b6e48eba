/*
 * Draws an alert icon, a message and a "Retour" button, all centred. It holds no state: the caller
 * decides what the button does. `memo` skips a redraw while the props are the same, so a caller
 * that creates `onPress` on each render gains nothing from it.
 */
import { memo } from 'react';
import { Button, type ButtonProps } from '../buttons/Button';
import { ButtonLabel } from '../buttons/ButtonLabel';
import { Icon } from '../icons';
import { Paragraph } from '../typography/Paragraph';
import { Wrapper } from '../typography/Wrapper';

export type FunctionalCommonErrorProps = {
  /**
   * An empty text counts as missing and gives the default message.
   */
  message?: string;
  buttonKind?: ButtonProps['kind'];
  onPress?: () => void;
};

/** Message for a request that failed, with a button to go back. */
export const FunctionalCommonError = memo(
  ({ message, buttonKind = 'primary', onPress }: FunctionalCommonErrorProps) => (
    <Wrapper centered marginVertical={80}>
      <Wrapper kind="large" centered>
        <Icon name="erreur_alerte" size={64} accessibilityLabel="Icon d'alerte" />
      </Wrapper>
      <Wrapper kind="huge">
        <Paragraph kind="mediumBold" centered>
          {message || "Votre demande n'a pas pu aboutir car le service est momentanément indisponible."}
        </Paragraph>
      </Wrapper>
      <Wrapper centered>
        <Button kind={buttonKind} accessibilityLabel="Retour" onPress={onPress}>
          <ButtonLabel>Retour</ButtonLabel>
        </Button>
      </Wrapper>
    </Wrapper>
  ),
);
