/*
 * Lists the amounts that `chooseNewest` picks, or says that there is no operation.
 */
import { Paragraph } from '@zq/components';
import { memo } from 'react';
import { chooseNewest, type LastOperation } from './operations';
import { RowAmount, StyledAmountWrapper, StyledParagraph, StyledWrapper } from './rows';

/**
 * `memo` skips the render, and with it the sorting, while the parent passes the same array. A list
 * changed in place would therefore not be drawn again.
 */
export const LastOperationsSuccess = memo(({ operations }: { operations: readonly LastOperation[] }) => (
  <StyledWrapper>
    <StyledParagraph>Opérations comptabilisées</StyledParagraph>
    <StyledAmountWrapper>
      {operations.length > 0 ? (
        chooseNewest(operations).map(({ montant }, index) => <RowAmount key={index} amount={montant} />)
      ) : (
        <Paragraph kind="regularSmall">Aucune opération</Paragraph>
      )}
    </StyledAmountWrapper>
  </StyledWrapper>
));
