/*
 * Shows a message written in HTML inside a horizontal box whose look follows `type`; `memo` skips
 * a new render while both props stay the same.
 */
import { FlexWrapper, InfoBoxHorizontal, Wrapper } from '@zq/components';
import { memo } from 'react';
import { HTMLDescription } from '../HTMLDescription';

export const HTMLInfoMessageTile = memo(({ message, type }: { message: string; type: 'error' | 'info' }) => (
  <Wrapper kind="regular" marginHorizontal>
    <InfoBoxHorizontal kind={type}>
      <FlexWrapper>
        <HTMLDescription description={message} />
      </FlexWrapper>
    </InfoBoxHorizontal>
  </Wrapper>
));
