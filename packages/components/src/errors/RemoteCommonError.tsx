import { memo, useEffect, useState } from 'react';
import { Button, type ButtonProps } from '../buttons/Button';
import { ButtonLabel } from '../buttons/ButtonLabel';
import { Modal } from '../modal/Modal';
import { Paragraph } from '../typography/Paragraph';
import { Wrapper } from '../typography/Wrapper';

export type RemoteCommonErrorProps = {
  message?: string;
  buttonLabel?: string;
  buttonKind?: ButtonProps['kind'];
  /** As a rule loads again. The button is busy until a promise that it gives has settled. */
  onPress?: () => unknown;
};

/** Takes the place of a content that failed to load. */
export const RemoteCommonError = memo(
  ({ message, buttonLabel, buttonKind = 'primary', onPress }: RemoteCommonErrorProps) => {
    const label = buttonLabel || 'Réessayer';
    const [isBusy, setIsBusy] = useState(false);
    useEffect(() => {
      if (!isBusy) {
        Modal.yieldToScreen();
      }
    }, [isBusy]);

    const press = () => {
      const work = onPress?.();
      if (isPromise(work)) {
        const settle = () => setIsBusy(false);
        setIsBusy(true);
        work.then(settle, settle);
      }
    };

    return (
      <>
        <Wrapper kind="medium">
          <Paragraph kind="semi" centered>
            {message || "L'accès au service a échoué"}
          </Paragraph>
        </Wrapper>
        <Wrapper centered>
          <Button
            size="small"
            kind={buttonKind}
            accessibilityLabel={label}
            loading={isBusy}
            onPress={onPress && press}
          >
            <ButtonLabel>{label}</ButtonLabel>
          </Button>
        </Wrapper>
      </>
    );
  },
);

const isPromise = (value: unknown): value is PromiseLike<unknown> =>
  typeof (value as PromiseLike<unknown> | undefined)?.then === 'function';
