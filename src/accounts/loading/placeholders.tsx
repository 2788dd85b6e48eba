import { LineSeparator, LoadingPlace, Tile, Wrapper } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ACCOUNT_BARS, CARD_BARS, SERVICE_BARS, Skeleton } from './Skeleton';

/** Placeholder for an account. */
export const LoadingAccount = () => (
  <Placeholder>
    <Tile innerStyle={styles.column}>
      <Skeleton bars={ACCOUNT_BARS} height={32} />
    </Tile>
  </Placeholder>
);

/** Placeholder for an account with cards below it. */
export const LoadingAccountWithCards = () => (
  <Placeholder>
    <Tile innerStyle={styles.fullWidthColumn}>
      <Wrapper marginHorizontal kind="regular">
        <Skeleton bars={ACCOUNT_BARS} height={32} />
      </Wrapper>
      <Wrapper kind="regular">
        <LineSeparator kind="light" />
      </Wrapper>
      <Wrapper marginHorizontal>
        <Skeleton bars={CARD_BARS} height={34} />
      </Wrapper>
    </Tile>
  </Placeholder>
);

/** Placeholder for the widget of a service. */
export const LoadingService = () => (
  <Placeholder>
    <Tile innerStyle={styles.column}>
      <Skeleton bars={SERVICE_BARS} height={32} />
    </Tile>
  </Placeholder>
);

const Placeholder = ({ children }: { children: ReactNode }) => (
  <LoadingPlace>
    <Wrapper marginHorizontal kind="regular">
      {children}
    </Wrapper>
  </LoadingPlace>
);

/**
 * Without side padding, the separator can reach the edges of the tile. The bars above and below it
 * therefore get their margins from wrappers of their own.
 */
const styles = StyleSheet.create({
  column: { flexDirection: 'column' },
  fullWidthColumn: { flexDirection: 'column', paddingHorizontal: 0 },
});
