import { useLatest } from '@zq/platform';
import { useEffect, useRef } from 'react';
import { lazyScreen } from '@/shared/navigation/lazyScreen';

type Answer = { onBackPress?: () => void };

export type AwaitedProps = {
  route: { key: string; params?: Answer };
  /** Runs when the code of the screen has loaded. From then on, the screen itself answers its caller. */
  onArrival?: () => void;
};

/**
 * Returns a screen whose caller waits for an answer. If the customer leaves before its code has loaded, this
 * runs the caller's `onBackPress`.
 */
export const awaitedScreen = <Props extends AwaitedProps>(...code: Parameters<typeof lazyScreen<Props>>) => {
  const Screen = lazyScreen(...code);
  return (props: Props) => {
    const hasArrived = useRef(false);
    const latestAnswer = useLatest(props.route.params);
    useEffect(
      () => () => {
        if (!hasArrived.current) {
          latestAnswer.current?.onBackPress?.();
        }
      },
      [latestAnswer],
    );
    return (
      <Screen
        {...props}
        onArrival={() => {
          hasArrived.current = true;
        }}
      />
    );
  };
};
