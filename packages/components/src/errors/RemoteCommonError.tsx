/*
 * Draws a message and a button whose press runs the caller's work. If the work returns a promise,
 * `isBusy` shows the button as loading until the promise settles. The outcome is not shown here,
 * so the caller has to replace this block once the content is there.
 */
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
  /** Usually loads again. If it returns a promise, the button is busy until the promise settles. */
  onPress?: () => unknown;
};

/** Message shown instead of content that failed to load, with a button to try again. */
export const RemoteCommonError = memo(
  ({ message, buttonLabel, buttonKind = 'primary', onPress }: RemoteCommonErrorProps) => {
    // An empty label falls back too, so the button keeps a name for screen readers.
    const label = buttonLabel || 'Réessayer';
    const [isBusy, setIsBusy] = useState(false);
    // Runs on mount and again each time the work settles, because `isBusy` is false both times. A
    // press that returns no promise does not trigger it.
    useEffect(() => {
      if (!isBusy) {
        Modal.yieldToScreen();
      }
    }, [isBusy]);

    // `settle` takes both outcomes: a rejection frees the button as well and goes no further.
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

/**
 * Looks for a `then` method, so any kind of promise counts, and null or undefined gives false.
 */
const isPromise = (value: unknown): value is PromiseLike<unknown> =>
  typeof (value as PromiseLike<unknown> | undefined)?.then === 'function';
