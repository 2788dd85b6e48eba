/*
 * Plays a skeleton animation of four rows at the width of the column. The animation is built once,
 * when the module loads.
 */
import { LoadingPlace, SkeletonPlayer, createSkeletonAnimation, useColumnWidth } from '@zq/components';

const WIDTH = 401;
/**
 * Distance between rows. The second bar of each row thus sits at 28, 118, 208 and 298.
 */
const TILE = 90;

/** Placeholder rows: the logo of a bank, a name and an account number. */
const animation = createSkeletonAnimation({
  name: 'beneficiaries-list',
  width: WIDTH,
  height: WIDTH,
  bars: [0, 1, 2, 3].flatMap((row) => [
    [42, 42, 32, 24 + row * TILE] as const,
    [180, 12, 90, 28 + row * TILE] as const,
    [230, 12, 90, 50 + row * TILE] as const,
  ]),
});

export const BeneficiaryListLoading = () => {
  const width = useColumnWidth();
  return (
    <LoadingPlace>
      <SkeletonPlayer source={animation} style={{ width, height: WIDTH }} />
    </LoadingPlace>
  );
};
