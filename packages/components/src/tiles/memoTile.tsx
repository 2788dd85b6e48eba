import { useLatest } from '@zq/platform';
import { memo, useCallback, type ComponentType } from 'react';
import { useEnlargement } from '../typography/textScale';
import { haveSameValues } from './haveSameValues';

type Pressable = { onPress?: () => void };

/**
 * Wraps a tile so that it renders again only if one of its values changes. A list renders its rows for any
 * change and passes each a new `onPress`. A new `onPress` renders nothing, but a press still runs the latest
 * one.
 */
export const memoTile = <Props extends Pressable>(Tile: ComponentType<Props>) => {
  const Standing = memo(Tile, haveSameValues) as unknown as ComponentType<Props>;
  return (props: Props) => {
    const { onPress } = props;
    const latest = useLatest(onPress);
    const press = useCallback(() => latest.current?.(), [latest]);
    // A new text size changes no prop, so the key has to force a new layout.
    return <Standing key={useEnlargement()} {...props} onPress={onPress && press} />;
  };
};
