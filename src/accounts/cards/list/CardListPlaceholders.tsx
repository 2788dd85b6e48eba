/*
 * Provides the header of the card list and the two views that stand in for the list while it loads
 * or after it has failed. Both views use the same header and scroll view, so the title and the
 * logout button stay available in either state.
 */
import {
  HeaderCommon,
  LoadingPlace,
  RemoteCommonError,
  StyledReverseScrollView,
  Tile,
  Wrapper,
} from '@zq/components';
import { StyleSheet } from 'react-native';
import { LISTED_CARD_BARS, Skeleton } from '@/accounts/loading/Skeleton';
import { LogoutButton } from '@/security/authentication/logout/LogoutButton';

export const CardListHeader = () => (
  <HeaderCommon title="Vos cartes" wrapperKind="regular">
    <LogoutButton />
  </HeaderCommon>
);

/**
 * The values serve only as React keys, so they must be distinct. Their number sets how many
 * placeholder tiles appear.
 */
const ROWS = [1, 2, 3, 4];

export const LoadingCardList = () => (
  <StyledReverseScrollView>
    <CardListHeader />
    <LoadingPlace>
      {ROWS.map((row) => (
        <Wrapper key={row} marginHorizontal kind="regular">
          <Tile innerStyle={styles.row}>
            <Skeleton bars={LISTED_CARD_BARS} height={40} />
          </Tile>
        </Wrapper>
      ))}
    </LoadingPlace>
  </StyledReverseScrollView>
);

export const FailureCardList = ({ onRefresh }: { onRefresh: () => void }) => (
  <StyledReverseScrollView>
    <CardListHeader />
    <Wrapper marginVertical centered>
      <RemoteCommonError onPress={onRefresh} />
    </Wrapper>
  </StyledReverseScrollView>
);

const styles = StyleSheet.create({ row: { flexDirection: 'column' } });
