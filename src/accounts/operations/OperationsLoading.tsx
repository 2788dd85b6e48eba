import { InColumn, LoadingPlace, Wrapper } from '@zq/components';
import { Skeleton } from '@/accounts/loading/Skeleton';

/** Height of an operation's row. */
const ROW = 57;

/** Bars for the balance and for a day with its operations. */
const BARS = [
  { left: '30%', top: 8, width: '40%', height: 26 },
  { left: 0, top: 70, width: 96, height: 12 },
  ...Array.from({ length: 7 }, (_, index) => 94 + index * ROW).flatMap(
    (top) =>
      [
        { left: 12, top: top + 12, width: 32, height: 32 },
        { left: 56, top: top + 21, width: '40%', height: 14 },
        { right: 12, top: top + 21, width: 64, height: 14 },
      ] as const,
  ),
] as const;

/** Placeholder for an account's operations. */
export const OperationsLoading = ({ topSpace }: { topSpace: number }) => (
  <LoadingPlace>
    <InColumn>
      <Wrapper marginHorizontal style={{ marginTop: topSpace }}>
        <Skeleton bars={BARS} height={500} />
      </Wrapper>
    </InColumn>
  </LoadingPlace>
);
