import { memo } from 'react';

import { Button, type ButtonProps } from '../buttons/Button';
import { ButtonLabel } from '../buttons/ButtonLabel';
import { Paragraph } from '../typography/Paragraph';
import { Wrapper } from '../typography/Wrapper';

export type RemoteCommonErrorProps = {
  message?: string;
  buttonLabel?: string;
  buttonKind?: ButtonProps['kind'];
  /** As a rule loads again. */
  onPress?: () => void;
};

/** Takes the place of a content that failed to load. */
export const RemoteCommonError = memo(
  ({ message, buttonLabel, buttonKind = 'primary', onPress }: RemoteCommonErrorProps) => {
    const label = buttonLabel || 'Réessayer';
    return (
      <>
        <Wrapper kind="medium">
          <Paragraph kind="semi" centered>
            {message || "L'accès au service a échoué"}
          </Paragraph>
        </Wrapper>
        <Wrapper centered>
          <Button size="small" kind={buttonKind} accessibilityLabel={label} onPress={onPress}>
            <ButtonLabel>{label}</ButtonLabel>
          </Button>
        </Wrapper>
      </>
    );
  },
);
