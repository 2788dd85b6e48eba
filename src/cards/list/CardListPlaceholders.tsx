/*
 * Supplies what stands in for the card list while it loads or after it failed. Both placeholders
 * share the header, so the title and the sign-out button stay within reach in either state.
 */
import { HeaderCommon, LoadingPlace, RemoteCommonError, SkeletonPlayer, Wrapper } from '@zq/components';
import { useWindowDimensions } from 'react-native';
import { LogoutButton } from '@/authentication/logout/LogoutButton';
import { StyledReverseScrollView } from '@zq/components';
import { AllMesCartesAnimation } from '../loading/skeletons';

export const CardListHeader = () => (
  <HeaderCommon title="Vos cartes" wrapperKind="regular">
    <LogoutButton />
  </HeaderCommon>
);

export const LoadingCardList = () => {
  // The width follows the window, also after a rotation, while the height of 448 repeats the one
  // that AllMesCartesAnimation declares; change both together.
  const { width } = useWindowDimensions();
  return (
    <StyledReverseScrollView>
      <CardListHeader />
      <LoadingPlace>
        <SkeletonPlayer source={AllMesCartesAnimation} style={{ width, height: 448 }} />
      </LoadingPlace>
    </StyledReverseScrollView>
  );
};

export const FailureCardList = ({ onRefresh }: { onRefresh: () => void }) => (
  <StyledReverseScrollView>
    <CardListHeader />
    <Wrapper marginVertical centered>
      <RemoteCommonError onPress={onRefresh} />
    </Wrapper>
  </StyledReverseScrollView>
);
