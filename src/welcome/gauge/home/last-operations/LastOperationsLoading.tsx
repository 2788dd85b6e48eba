/*
 * Holds the place of the booked operations while they load, with the same label and three bars,
 * the highest number of amounts that `chooseNewest` returns.
 */
import { LoadingPlace } from '@zq/components';
import { StyledAmountWrapper, StyledLottie, StyledParagraph, StyledWrapper } from './rows';

export const LastOperationsLoading = () => (
  <StyledWrapper>
    <StyledParagraph>Opérations comptabilisées</StyledParagraph>
    <LoadingPlace>
      <StyledAmountWrapper marginVertical={4}>
        <StyledLottie />
        <StyledLottie />
        <StyledLottie />
      </StyledAmountWrapper>
    </LoadingPlace>
  </StyledWrapper>
);
