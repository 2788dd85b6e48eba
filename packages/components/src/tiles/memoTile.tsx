import { memo, useCallback, useLayoutEffect, useRef, type ComponentType } from 'react';
import { getMaxFontSizeMultiplier } from '../theme';
import { haveSameValues } from './haveSameValues';

type Pressable = { onPress?: () => void };

/**
 * A list draws its rows again whenever anything about it changes, and hands each a new function. The tile stands as long
 * as it shows the same, and a press does what its screen has said last.
 */
export const memoTile = <Props extends Pressable>(Tile: ComponentType<Props>) => {
  const Standing = memo(Tile, haveSameValues) as unknown as ComponentType<Props>;
  return (props: Props) => {
    const { onPress } = props;
    const latest = useRef(onPress);
    useLayoutEffect(() => {
      latest.current = onPress;
    }, [onPress]);
    const press = useCallback(() => latest.current?.(), []);
    // A tile is laid out for the size of its text, which is none of its properties.
    return <Standing key={getMaxFontSizeMultiplier()} {...props} onPress={onPress && press} />;
  };
};
