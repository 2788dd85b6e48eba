import { ReactNavigationHelper } from '@zq/core';
import { useLatest } from '@zq/platform';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { closesFromEdge } from '@/shared/navigation/stackScreens';

type Answer = { onBackPress?: () => void };

export type AwaitedProps = {
  route: { key: string; params?: Answer };
  navigation: Pick<Navigation, 'setOptions'>;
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
    const { navigation } = props;
    useLayoutEffect(
      () => navigation.setOptions({ ...closesFromEdge, gestureEnabled: !isOverAssistant() }),
      [navigation],
    );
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

/** An iPhone shows a screen above the assistant's panel as a sheet, which a thumb that scrolls back would pull away. */
const isOverAssistant = () =>
  ReactNavigationHelper.getRootRoutes().some(({ name }) => name === Routes.KwiboWebViewPanel);
