import { useEffect, useRef, type ComponentType } from 'react';
import { lazyScreen } from '@/shared/navigation/lazyScreen';

type Answer = { onBackPress?: () => void };

export type AwaitedProps = {
  route: { key: string; params?: Answer };
  /** From then on the screen itself answers whoever opened it. */
  onArrival?: () => void;
};

/** A screen whose answer somebody waits for: they also hear of a customer who leaves before its code has arrived. */
export const awaitedScreen = <Props extends AwaitedProps>(load: () => Promise<ComponentType<Props>>) => {
  const Screen = lazyScreen<Props>(load);
  return (props: Props) => {
    const hasArrived = useRef(false);
    const answer = useRef<Answer>(undefined);
    answer.current = props.route.params;
    useEffect(
      () => () => {
        if (!hasArrived.current) {
          answer.current?.onBackPress?.();
        }
      },
      [],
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
